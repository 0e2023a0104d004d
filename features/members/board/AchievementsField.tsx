import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Button, FormTextInput, ListedItem } from '@/shell/uiKit';

import { allAchievements } from './entries';
import type { DirectorEntries } from './entries';

interface Props {
  entries: DirectorEntries;
  change: (changes: Partial<DirectorEntries>) => void;
}

export function AchievementsField({ entries, change }: Props) {
  const { t } = useTranslation();
  const { achievements, achievement } = entries;
  const add = () => change({ achievements: allAchievements(entries), achievement: '' });
  return (
    <View>
      <View style={styles.line}>
        <View style={styles.field}>
          <FormTextInput
            required={false}
            label={t('members.keyAchievements')}
            placeholder={t('members.enterAchievement')}
            value={achievement}
            onChangeText={(text) => change({ achievement: text })}
            onSubmitEditing={add}
            submitBehavior="submit"
          />
        </View>
        <Button
          look="ghost"
          icon="add"
          label={t('common.add')}
          accessibilityLabel={t('members.addAchievement')}
          disabled={achievement.trim() === ''}
          onPress={add}
        />
      </View>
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

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  field: { flex: 1 },
});
