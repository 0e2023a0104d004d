/*
 * Draws coloured pills with a figure above its label, and the row that holds them. The caller
 * chooses both colours, and each pill takes an equal share of the row's width.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { radius, themedStyleSheet } from '@/theme';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Skeleton } from '@/ui/state/Skeleton';

export interface StatPillProps {
  value: string | number;
  label: string;
  /** Background. */
  tint: string;
  /** Texts. */
  fg: string;
  /**
   * Hides the value only; the label stays readable.
   */
  loading?: boolean;
}

/**
 * The pill is one accessible element, so figure and label are read together.
 */
export function StatPill({ value, label, tint, fg, loading = false }: StatPillProps) {
  const { t } = useTranslation();
  return (
    <View accessible style={[styles.pill, { backgroundColor: tint }]}>
      {loading ? (
        <Skeleton label={t('common.loading')} width={scale(40)} height={scale(21)} style={styles.skeleton} />
      ) : (
        <Text size={scale(23)} weight="extrabold" color={fg} numberOfLines={1}>
          {value}
        </Text>
      )}
      <Text size={scale(10.5)} weight="bold" color={fg} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

export function StatPills({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

/**
 * The skeleton's margins bring it to 21 + 2 * 3 = 27 before scaling, near the line of the figure
 * of size 23, so the pill hardly changes height when the value comes.
 */
const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: scale(9), marginTop: scale(14) },
  pill: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: scale(11),
    paddingHorizontal: scale(6),
    borderRadius: radius.lg,
  },
  skeleton: { marginVertical: scale(3) },
}));
