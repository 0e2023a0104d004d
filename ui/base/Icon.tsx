import type { StyleProp, TextStyle } from 'react-native';
import { Text } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors } from '@/theme';

import { glyphs } from './glyphs';
import type { IconName } from './glyphs';

export type { IconName };

/** The icon font, which the start of the app loads with the others. */
export const iconFont = { Icons: require('@/assets/fonts/Icons.ttf') as number };

// Whatever points along the line of reading turns with it; clocks, brands and ticks don't.
const TURNING = new Set<IconName>([
  'arrow_back',
  'arrow_forward',
  'chevron_left',
  'chevron_right',
  'first_page',
  'last_page',
  'send',
  'undo',
  'redo',
  'reply',
  'login',
  'logout',
  'input',
  'open_in_new',
  'format_list_bulleted',
  'list',
  'list_alt',
  'view_list',
  'sort',
  'subject',
  'notes',
  'edit_note',
  'label',
  'help',
  'help_outline',
  'playlist_play',
  'directions_run',
  'trending_up',
  'trending_down',
  'trending_flat',
  'show_chart',
]);

interface Props {
  /** Write names as for English: "chevron_right" points forward in Arabic too. */
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

export function Icon({ name, size = 22, color = colors.ink, style }: Props) {
  return (
    <Text
      aria-hidden
      accessible={false}
      allowFontScaling={false}
      selectable={false}
      style={[
        { fontFamily: 'Icons', fontSize: size, lineHeight: size, width: size, height: size, color },
        { includeFontPadding: false, textAlign: 'center', flexShrink: 0 },
        TURNING.has(name) && isLayoutRTL() && { transform: [{ scaleX: -1 }] },
        style,
      ]}
    >
      {glyphs[name]}
    </Text>
  );
}
