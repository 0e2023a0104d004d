import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { radius } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { authTheme } from '../look/authTheme';
import type { Channel } from '../session/records';

export const CHANNEL_ICONS: Record<Channel, IconName> = { email: 'mail', sms: 'sms', whatsapp: 'chat' };

interface Props {
  channels: Channel[];
  onPress: (channel: Channel) => void;
}

/** Other ways to receive the code. */
export function ChannelChips({ channels, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text
        family="body"
        weight="medium"
        size="small"
        color={authTheme.textSecondary}
        align="center"
        style={styles.question}
      >
        {t('auth.otp.tryAnother')}
      </Text>
      {channels.map((channel) => (
        <Pressable
          key={channel}
          onPress={() => onPress(channel)}
          accessibilityRole="button"
          accessibilityLabel={t(`auth.otp.channel.${channel}`)}
          style={styles.touch}
        >
          {({ pressed }) => (
            <View style={[styles.chip, pressed && styles.pressed]}>
              <Icon name={CHANNEL_ICONS[channel]} size={15} color={authTheme.gold} />
              <Text family="body" weight="bold" size="small" color={authTheme.labelStrong}>
                {t(`auth.otp.channel.${channel}`)}
              </Text>
            </View>
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 8,
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: authTheme.divider,
  },
  question: { width: '100%' },
  touch: { minHeight: 44, justifyContent: 'center' },
  chip: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: authTheme.chipBorder,
    borderRadius: radius.pill,
    backgroundColor: authTheme.chipBg,
  },
  pressed: { backgroundColor: authTheme.chipPressed },
});
