import { View } from 'react-native';

import { Avatar, IconChip } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { ChatConversation } from './samples';

export function ChatAvatar({ entry, size }: { entry: ChatConversation; size: number }) {
  const { icon, name, ground, ink, kind } = entry;
  return (
    <View>
      {icon ? (
        <IconChip name={icon} size={size} rounded={14} background={colors[ground]} color={colors[ink]} />
      ) : (
        <Avatar name={name} size={size} rounded={size / 2} color={colors[ground]} fg={colors[ink]} />
      )}
      {kind === 'dm' && <View style={styles.online} />}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  online: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    width: 13,
    height: 13,
    borderWidth: 2,
    borderColor: palette.surface,
    borderRadius: 7,
    backgroundColor: palette.green,
  },
}));
