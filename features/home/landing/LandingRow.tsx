import type { ReactNode } from 'react';
import { View } from 'react-native';

import { dashRowStyle, Icon, PressableRow, scale, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  start?: ReactNode;
  title: string;
  detail?: string;
  /** The figure at the end. */
  end?: ReactNode;
  onPress?: () => void;
  /** What a press does, where the title doesn't say it. */
  a11yLabel?: string;
  /** Stands under the line. */
  children?: ReactNode;
}

/** A row of a landing page's card, with a chevron when it leads somewhere. */
export function LandingRow({ start, title, detail, end, onPress, a11yLabel, children }: Props) {
  return (
    <PressableRow onPress={onPress} a11yLabel={a11yLabel} style={dashRowStyle(true)}>
      <View style={styles.line}>
        {start}
        <View style={styles.words}>
          <Text size="small" weight="bold">
            {title}
          </Text>
          {detail ? (
            <Text size="caption" color={colors.muted}>
              {detail}
            </Text>
          ) : null}
        </View>
        {end}
        {onPress && <Icon name="chevron_right" size={scale(18)} color={colors.faint} />}
      </View>
      {children}
    </PressableRow>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  words: { flex: 1, gap: 1 },
}));
