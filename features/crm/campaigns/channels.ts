import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

interface ChannelLook {
  icon: IconName;
  color: string;
  background: string;
}

/** A channel that the app doesn't know looks like an e-mail. */
export function channelLook(channel: string): ChannelLook {
  switch (channel) {
    case 'sms':
      return { icon: 'sms', color: colors.purple, background: colors.tintPurple };
    case 'whatsapp':
      return { icon: 'chat', color: colors.greenDeep, background: colors.tintGreen };
    default:
      return { icon: 'mail', color: colors.blueDeep, background: colors.tintBlue };
  }
}
