import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FormTextInput, ListedItem, PrimaryAction } from '@/shell/uiKit';

import { allAchievements } from './entries';
import type { DirectorEntries } from './entries';

interface Props {
  entries: DirectorEntries;
  change: (changes: Partial<DirectorEntries>) => void;
}

export function AchievementsField({ entries, change }: Props) {
  const { t } = useTranslation();
  const { achievements, achievement } = entries;
  return (
    <View>
      <FormTextInput
        required={false}
        label={t('members.keyAchievements')}
        placeholder={t('members.enterAchievement')}
        value={achievement}
        onChangeText={(text) => change({ achievement: text })}
      />
      <PrimaryAction
        tone="ghost"
        icon="add"
        label={t('members.addAchievement')}
        disabled={achievement.trim() === ''}
        onPress={() => change({ achievements: allAchievements(entries), achievement: '' })}
        style={{ marginTop: 8 }}
      />
      {achievements.map((text, place) => (
        <ListedItem
          key={place}
          icon="military_tech"
          text={text}
          removeLabel={t('members.removeItem', { item: text })}
          style={{ marginTop: 8 }}
          onRemove={() => change({ achievements: achievements.filter((_text, other) => other !== place) })}
        />
      ))}
    </View>
  );
}
