import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { DashRow, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  icon: IconName;
  color: string;
  background: string;
  title: string;
  /** Empty ones are left out. */
  facts: readonly string[];
  /** At the end. */
  children?: ReactNode;
}

/** A day or a match of a competition. */
export function FactRow({ icon, color, background, title, facts, children }: Props) {
  return (
    <DashRow>
      <IconChip name={icon} size={34} color={color} background={background} />
      <View style={styles.words}>
        <Text size="small" weight="extrabold" numberOfLines={2}>
          {title}
        </Text>
        <Text size="caption" color={colors.muted} numberOfLines={2}>
          {inOneLine(facts)}
        </Text>
      </View>
      {children}
    </DashRow>
  );
}

const styles = StyleSheet.create({ words: { flex: 1, gap: 2 } });
