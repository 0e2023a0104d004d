import { Children, isValidElement } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, Eyebrow, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  title: string;
  description?: string;
  /** A figure at the end of the title. */
  meta?: string;
  action?: ReactNode;
  children: ReactNode;
}

/** One subject of a profile, its parts under each other. */
export function ProfileCard({ icon, title, description, meta, action, children }: Props) {
  return (
    <Card padding={0}>
      <View style={styles.head}>
        <IconChip name={icon} size={36} color={colors.brandInk} background={colors.tintNavy} />
        <View style={styles.words}>
          <Text accessibilityRole="header" weight="extrabold">
            {title}
          </Text>
          {description && (
            <Text size="caption" color={colors.muted}>
              {description}
            </Text>
          )}
        </View>
        {meta && (
          <Text size="caption" weight="bold" tracking={0.6} color={colors.muted}>
            {meta.toUpperCase()}
          </Text>
        )}
        {action}
      </View>
      {Children.map(children, (part) => isValidElement(part) && <View style={styles.part}>{part}</View>)}
    </Card>
  );
}

interface SectionProps {
  label?: string;
  /** The label is a title, not a small line in capitals. */
  titled?: boolean;
  /** Under such a title: stands for a list that is still empty. */
  hint?: string;
  action?: ReactNode;
  children?: ReactNode;
}

export function CardSection({ label, titled = false, hint, action, children }: SectionProps) {
  return (
    <View style={styles.section}>
      {label && !titled && <Eyebrow label={label} />}
      {titled && (
        <View style={styles.title}>
          <View style={styles.words}>
            <Text accessibilityRole="header" weight="extrabold">
              {label}
            </Text>
            {hint && (
              <Text size="small" color={colors.muted}>
                {hint}
              </Text>
            )}
          </View>
          {action}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 11, padding: 14 },
  words: { flex: 1, gap: 1 },
  part: { padding: 14, borderTopWidth: 1, borderTopColor: palette.borderSoft },
  section: { gap: 10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 11 },
}));
