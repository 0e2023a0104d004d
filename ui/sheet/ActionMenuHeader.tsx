import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';
import type { AvatarProps } from '@/ui/dashboard/Avatar';
import { IconChip } from '@/ui/surface/IconChip';
import { Pill } from '@/ui/surface/Pill';

import { chipTone, toneColors } from './tones';
import type { StatusChip } from './tones';

export interface ActionMenuHeaderProps {
  title: string;
  subtitle?: string;
  subtitleIcon?: IconName;
  avatar?: Pick<AvatarProps, 'name' | 'initials' | 'uri'>;
  icon?: IconName;
  status?: StatusChip;
}

export function ActionMenuHeader({
  title,
  subtitle,
  subtitleIcon,
  avatar,
  icon,
  status,
}: ActionMenuHeaderProps) {
  return (
    <View style={styles.header}>
      {avatar && <Avatar size={46} {...avatar} />}
      {!avatar && icon && <IconChip name={icon} size={46} color={colors.gold} background={colors.navy} />}
      <View style={styles.texts}>
        <Text size="title" weight="extrabold" numberOfLines={1} accessibilityRole="header">
          {title}
        </Text>
        {subtitle ? (
          <View style={styles.subtitle}>
            {subtitleIcon && <Icon name={subtitleIcon} size={13} color={colors.mutedAlt} />}
            <Text size="small" color={colors.muted} numberOfLines={1} style={styles.subtitleText}>
              {subtitle}
            </Text>
          </View>
        ) : null}
      </View>
      {status && (
        <Pill label={status.label.toUpperCase()} {...toneColors(chipTone(status))} style={styles.status} />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 14,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  texts: { flex: 1, gap: 2 },
  subtitle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  status: { alignSelf: 'center' },
  subtitleText: { flexShrink: 1 },
}));
