import { Platform, Pressable, StyleSheet } from 'react-native';

interface Props {
  onPress: () => void;
  label: string;
}

/** All that lies beside the content of a dialog. Draw it last, so that whoever goes from control to control ends with it. */
export function Backdrop({ onPress, label }: Props) {
  return (
    <Pressable
      onPress={onPress}
      // An iPhone would press for those who hear it what lies in the middle of the screen.
      onAccessibilityTap={onPress}
      // With the keys Escape does the same. On Android nobody who hears it could press what can't have the focus.
      tabIndex={Platform.OS === 'web' ? -1 : 0}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={styles.backdrop}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, cursor: 'auto' },
});
