import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { PersonIdentity, Pill, RowCard, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** The coach, and the team that he plans for. */
  coach: string;
  team: string;
  title: string;
  /** Generated, not written by the coach. */
  isAi: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  /** What a press does. */
  hint: string;
  /** Where the plan stands, and when it is. */
  children: ReactNode;
}

/** A plan in a list, be it asked for or approved. */
export function PlanRow({ coach, team, title, isAi, onPress, onLongPress, hint, children }: Props) {
  const { t } = useTranslation();
  return (
    <RowCard
      onPress={onPress}
      onLongPress={onLongPress}
      accessibilityHint={hint}
      actionsLabel={t('kit.actionsFor', { name: title })}
      head={
        <View style={styles.line}>
          <PersonIdentity name={coach || '—'} meta={team} />
          {isAi && (
            <Pill
              icon="smart_toy"
              label={t('trainingPlanner.plans.aiBadge')}
              color={colors.purple}
              background={colors.tintPurple}
              style={styles.mark}
            />
          )}
        </View>
      }
    >
      <Text weight="bold" numberOfLines={2}>
        {title}
      </Text>
      <View style={styles.facts}>{children}</View>
    </RowCard>
  );
}

const styles = themedStyleSheet((palette) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  mark: { alignSelf: 'center' },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 6,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
