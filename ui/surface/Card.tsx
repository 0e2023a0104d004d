import type { ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';
import { RowName } from '@/ui/base/rowName';

import { Stripe } from './Stripe';

interface Props extends ViewProps {
  /** What a card is about that stands among others: its buttons say so. */
  about?: string;
  lifted?: boolean;
  bordered?: boolean;
  padding?: number;
  /** Of a stripe at its start. */
  accent?: string;
}

export function Card({
  about,
  lifted = false,
  bordered = true,
  padding = 16,
  accent,
  style,
  children,
  ...rest
}: Props) {
  const card = (
    <View
      {...rest}
      style={[styles.card, lifted && styles.lifted, bordered && styles.bordered, padded(padding), style]}
    >
      {accent && <Stripe color={accent} />}
      {children}
    </View>
  );
  return about ? <RowName value={about}>{card}</RowName> : card;
}

const paddings = new Map<number, ViewStyle>();

/** A browser lets an inline padding win over that of one side, so each is a style of its own. */
function padded(padding: number): ViewStyle {
  const known = paddings.get(padding) ?? StyleSheet.create({ padded: { padding } }).padded;
  paddings.set(padding, known);
  return known;
}

const styles = themedStyleSheet((colors, shadows) => ({
  card: { backgroundColor: colors.surface, borderRadius: radius.xxl, ...shadows.card },
  lifted: shadows.lifted,
  bordered: { borderWidth: 1, borderColor: colors.borderSoft },
}));
