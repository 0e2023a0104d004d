import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { Card, Icon, InSight } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** What it is, for those who hear it. */
  label: string;
  expanded: boolean;
  onToggle: () => void;
  /** The line with the arrow. */
  head: ReactNode;
  /** Belongs to the head, and stands under that line. */
  under?: ReactNode;
  children: ReactNode;
}

/** A card that shows the rest on a tap. */
export function FoldingCard({ label, expanded, onToggle, head, under, children }: Props) {
  return (
    <InSight open={expanded}>
      <Card lifted padding={0}>
        <Pressable
          onPress={onToggle}
          accessibilityRole="button"
          accessibilityLabel={label}
          aria-expanded={expanded}
          style={({ pressed }) => [styles.head, pressed && styles.pressed]}
        >
          <View style={styles.line}>
            {head}
            <Icon name={expanded ? 'expand_less' : 'expand_more'} size={22} color={colors.mutedAlt} />
          </View>
          {under}
        </Pressable>
        {expanded && <View style={styles.rest}>{children}</View>}
      </Card>
    </InSight>
  );
}

const EDGE = 13;

const styles = themedStyleSheet((palette) => ({
  head: { gap: 11, padding: EDGE },
  pressed: { opacity: 0.8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  rest: {
    gap: 8,
    marginHorizontal: EDGE,
    paddingVertical: EDGE,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
