/*
 * A row of equally wide buttons for the foot of a picker, which describes them as plain data.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/base/Button';
import { footerStyles } from '@/ui/sheet/OverlayFooter';

export interface PickerButton {
  /**
   * Serves as the React key as well, so labels within one footer must differ.
   */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Becomes the button's `look`; the other fields are passed on unchanged.
   */
  primary?: boolean;
  value?: string;
}

export function PickerFooter({ buttons }: { buttons: PickerButton[] }) {
  return (
    <View style={[footerStyles.footer, styles.even]}>
      {buttons.map(({ primary, ...button }) => (
        <Button key={button.label} {...button} look={primary ? 'navy' : 'soft'} style={styles.share} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  even: { flexWrap: 'nowrap', gap: 8, paddingHorizontal: 14 },
  share: { flex: 1, paddingHorizontal: 8 },
});
