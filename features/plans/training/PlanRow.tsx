import type { ReactNode } from 'react';
import { View } from 'react-native';

import { outerInitials } from '@/core/session/identity';
import { useTranslation } from '@/i18n/useTranslation';
import { PersonIdentity, RowCard, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

interface Props {
  /** The coach, and the team that he plans for. */
  coach: string;
  team: string;
  title: string;
  /** On those that were generated, not written by the coach. */
  mark: ReactNode;
  onPress: () => void;
  onLongPress?: () => void;
  /** What a press does. */
  hint: string;
  /** Where the plan stands, and when it is. */
  children: ReactNode;
}

/** A plan in a list, be it asked for or approved. */
export function PlanRow({ coach, team, title, mark, onPress, onLongPress, hint, children }: Props) {
  const { t } = useTranslation();
  return (
    <RowCard
      onPress={onPress}
      onLongPress={onLongPress}
      accessibilityHint={hint}
      actionsLabel={t('kit.actionsFor', { name: title })}
      head={
        <View style={styles.line}>
          <PersonIdentity name={coach || '—'} initials={outerInitials(coach)} meta={team} />
          {mark && <View>{mark}</View>}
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
