import { View } from 'react-native';

import type { Redemption } from '@/data/loyalty/rewards';
import { inOneLine } from '@/i18n/inOneLine';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, RowName, Text, TextButton } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { dayAndMonth } from '../format';

const LOOKS = {
  pending: () => ({ icon: 'schedule', ink: colors.accentInk }) as const,
  fulfilled: () => ({ icon: 'check_circle', ink: colors.green }) as const,
  cancelled: () => ({ icon: 'cancel', ink: colors.muted }) as const,
};

interface Props {
  redemption: Redemption;
  divided: boolean;
  /** One is being cancelled. */
  busy: boolean;
  onCancel: () => void;
}

export function RedemptionRow({ redemption, divided, busy, onCancel }: Props) {
  const { t } = useTranslation();
  const { status, code, itemName, itemNameAr, vendorName, vendorNameAr, redeemedAt } = redemption;
  const { icon, ink } = LOOKS[status]();
  const pending = status === 'pending';
  const date = t('streaks.rewards.redeemedOn', { date: dayAndMonth(redeemedAt) });
  return (
    <View testID="row" style={[styles.row, divided && styles.divided]}>
      <Icon name={icon} size={18} color={ink} />
      <View accessible style={styles.words}>
        <Text size="small" weight="bold">
          {localised(itemName, itemNameAr)}
        </Text>
        <Text size="caption" color={colors.muted}>
          {inOneLine([date, vendorName && localised(vendorName, vendorNameAr)])}
        </Text>
        {pending && code ? (
          <Text selectable weight="extrabold" tracking={0.6} color={colors.accentInk}>
            {code}
          </Text>
        ) : null}
      </View>
      <View style={styles.end}>
        <Text size="micro" weight="extrabold" color={ink}>
          {t(`streaks.rewards.status.${status}`).toUpperCase()}
        </Text>
        {pending && (
          <RowName value={localised(itemName, itemNameAr)}>
            <TextButton
              label={t('streaks.rewards.cancelConfirm')}
              onPress={onCancel}
              disabled={busy}
              color={colors.red}
            />
          </RowName>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 11, marginHorizontal: 14, paddingVertical: 11 },
  divided: { borderBottomWidth: 1, borderBottomColor: palette.borderSoft },
  words: { flex: 1, gap: 1 },
  end: { alignItems: 'flex-end', gap: 10 },
}));
