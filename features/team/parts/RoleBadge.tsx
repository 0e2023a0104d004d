import { View } from 'react-native';

import { Icon } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

const ICONS = { coach: 'sports', moderator: 'admin_panel_settings', captain: 'star' } as const;

/** What somebody is in the team, on the corner of the picture. Most players have none. */
export function RoleBadge({ role }: { role: keyof typeof ICONS | 'player' }) {
  if (role === 'player') return null;
  const isCaptain = role === 'captain';
  return (
    <View style={[styles.badge, { backgroundColor: isCaptain ? colors.gold : colors.navy }]}>
      <Icon name={ICONS[role]} size={12} color={isCaptain ? colors.onGold : colors.gold} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  badge: {
    position: 'absolute',
    bottom: -5,
    end: -5,
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderWidth: 2,
    borderColor: palette.surface,
    borderRadius: 11,
  },
}));
