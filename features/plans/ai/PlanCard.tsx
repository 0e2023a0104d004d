import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { PlanPlayer } from '@/data/plans/player';
import type { RowId } from '@/data/shared/rows';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Icon, PersonIdentity, RowCard, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  plan: RowId & PlanPlayer;
  /** Beside the player's name: a sport or a team. */
  meta: string;
  date: string;
  status?: ReactNode;
  /** What a tap does. */
  hint: string;
  /** Absent for a plan that has nothing to show. */
  onPress?: () => void;
  children?: ReactNode;
}

/** Whose plan it is, what matters of it, and the way to it. */
export function PlanCard({ plan, meta, date, status, hint, onPress, children }: Props) {
  const { t } = useTranslation();
  const number = plan.code || (plan.noId ? '' : plan.id);
  return (
    <RowCard onPress={onPress} accessibilityHint={hint}>
      <View style={styles.line}>
        <PersonIdentity
          name={plan.playerName}
          avatarUrl={plan.playerImage}
          meta={inOneLine([meta, longDate(date)])}
        />
        <View style={styles.end}>
          {status && <View>{status}</View>}
          {number !== '' && (
            <Text size="caption" weight="semibold" color={colors.muted}>
              {`#${number}`}
            </Text>
          )}
          {onPress && (
            <View style={styles.way}>
              <Text size="small" weight="extrabold" color={colors.brandInk}>
                {t('aiPlans.card.view')}
              </Text>
              <Icon name="chevron_right" size={18} color={colors.brandInk} />
            </View>
          )}
        </View>
      </View>
      {children}
    </RowCard>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  end: { alignItems: 'flex-end', gap: 3 },
  way: { flexDirection: 'row', alignItems: 'center', marginEnd: -5 },
}));
