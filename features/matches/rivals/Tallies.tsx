import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { HeadToHead } from './records';
import { formatRate } from './words';

/** Won, drawn and lost. */
export function Tallies({ wins, draws, losses }: HeadToHead) {
  const { t } = useTranslation();
  return (
    <>
      <Tally label={t('rivals.wins')} value={wins} color={colors.greenDeep} />
      <Tally label={t('rivals.draws')} value={draws} color={colors.muted} />
      <Tally label={t('rivals.losses')} value={losses} color={colors.red} />
    </>
  );
}

interface Props {
  label: string;
  value: number;
  color?: string;
}

export function Tally({ label, value, color = colors.ink }: Props) {
  return (
    <View style={styles.tally}>
      <Text size="title" weight="extrabold" align="center" color={color}>
        {value}
      </Text>
      <Text
        size="micro"
        weight="bold"
        align="center"
        color={colors.muted}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {label.toUpperCase()}
      </Text>
    </View>
  );
}

export const RatePill = ({ rate }: { rate: number }) => (
  <Pill label={formatRate(rate)} color={colors.accentInk} background={colors.tintGold} style={styles.rate} />
);

const styles = themedStyleSheet(() => ({
  // As wide as its word needs, which is the same in every row.
  tally: { flexGrow: 1, flexShrink: 1, gap: 1, paddingHorizontal: 3 },
  rate: { alignSelf: 'center' },
}));
