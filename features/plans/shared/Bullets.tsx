import { View } from 'react-native';

import { Eyebrow, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Line {
  /** In front of the text, with a colon. */
  title?: string;
  text: string;
}

interface Props {
  label?: string;
  items: readonly Line[];
  ink?: string;
}

/** Short lines under each other. Without any it draws nothing. */
export function Bullets({ label, items, ink = colors.gold }: Props) {
  if (items.length === 0) return null;
  return (
    <View style={styles.list}>
      {label && <Eyebrow label={label} />}
      {items.map(({ title, text }, index) => (
        <View key={index} style={styles.line}>
          <View style={[styles.dot, { backgroundColor: ink }]} />
          <Text size="small" color={colors.inkSoft} style={styles.text}>
            {title ? (
              <>
                <Text size="small" weight="extrabold">
                  {text ? `${title}: ` : title}
                </Text>
                {text}
              </>
            ) : (
              text
            )}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  list: { gap: 6 },
  line: { flexDirection: 'row', gap: 8 },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 3 },
  text: { flex: 1, lineHeight: 19 },
}));
