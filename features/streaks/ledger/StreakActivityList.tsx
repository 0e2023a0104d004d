import { View } from 'react-native';

import type { LoyaltyActivity } from '@/data/loyalty/records';
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { dateAndTime, localNumber, signedNumber } from '../format';
import { StreakCard } from '../look/StreakCard';

type Colour = keyof typeof colors;

const REASONS: Record<string, [icon: IconName, tint: Colour, ink: Colour]> = {
  checkin: ['local_fire_department', 'tintOrange', 'orange'],
  milestone_bonus: ['flag', 'tintGold', 'accentInk'],
  redemption: ['redeem', 'tintGold', 'accentInk'],
  redemption_refund: ['undo', 'tintGreen', 'green'],
};

interface Props {
  activity: readonly LoyaltyActivity[];
  /** With the balance after each change. */
  showBalance?: boolean;
}

/** What has changed the member's points. */
export const StreakActivityList = ({ activity, showBalance = false }: Props) => (
  <StreakCard padding={0}>
    {activity.map((entry, place) => (
      <View key={entry.id || `#${place}`} style={[styles.entry, place < activity.length - 1 && styles.line]}>
        <Entry entry={entry} showBalance={showBalance} />
      </View>
    ))}
  </StreakCard>
);

function Entry({ entry, showBalance }: { entry: LoyaltyActivity; showBalance: boolean }) {
  const { t } = useTranslation();
  const { delta, note, reason, balanceAfter, createdAt } = entry;
  const adjustment = delta < 0 ? 'remove_circle' : 'add_circle';
  const [icon, tint, ink] = REASONS[reason] ?? [adjustment, 'tintNavy', 'brandInk'];
  const title = t.code('streaks.reasons', reason, { defaultValue: t('streaks.reasons.admin_adjustment') });
  const date = dateAndTime(createdAt);
  return (
    <View accessible style={styles.row}>
      <IconChip name={icon} size={32} background={colors[tint]} color={colors[ink]} />
      <View style={styles.words}>
        <Text size="small" weight="bold">
          {note || title}
        </Text>
        <Text size="caption" color={colors.muted}>
          {showBalance ? t('streaks.activity.balanceAfter', { balance: localNumber(balanceAfter) }) : date}
        </Text>
      </View>
      <View>
        <Text align="end" weight="extrabold" color={delta < 0 ? colors.accentInk : colors.green}>
          {signedNumber(delta)}
        </Text>
        {showBalance && (
          <Text align="end" size="micro" color={colors.muted}>
            {date}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  entry: { marginHorizontal: 14 },
  line: { borderBottomWidth: 1, borderBottomColor: palette.borderSoft },
  row: { flexDirection: 'row', alignItems: 'center', gap: 11, paddingVertical: 10 },
  words: { flex: 1, gap: 1 },
}));
