import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';
import { ModalLayer } from '@/ui/base/ModalLayer';

import { useSheetActions } from './actions';
import type { SheetAction } from './actions';
import { OverlayFooter } from './OverlayFooter';
import { OverlayHeader } from './OverlayHeader';
import type { OverlayHeaderProps } from './OverlayHeader';
import { Scrim } from './Scrim';

export interface DetailSheetProps extends Omit<OverlayHeaderProps, 'closeLabel'> {
  visible: boolean;
  children?: ReactNode;
  actions?: SheetAction[];
  /** False when the content scrolls by itself. */
  scroll?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
}

/** One record in detail, with what can be done about it. */
export function DetailSheet({
  visible,
  onClose,
  children,
  actions = [],
  scroll = true,
  bodyStyle,
  ...header
}: DetailSheetProps) {
  const { choose, runChosen } = useSheetActions(onClose);
  return (
    <ModalLayer visible={visible} onClose={onClose} onClosed={runChosen} label={header.title}>
      <Scrim onPress={onClose}>
        <View style={styles.raised}>
          <View style={styles.card}>
            <OverlayHeader onClose={onClose} {...header} />
            {scroll ? (
              <ScrollView
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                style={styles.body}
                contentContainerStyle={[styles.content, bodyStyle]}
              >
                {children}
              </ScrollView>
            ) : (
              <View style={[styles.body, styles.content, bodyStyle]}>{children}</View>
            )}
            {actions.length > 0 && <OverlayFooter actions={actions} onAction={choose} />}
          </View>
        </View>
      </Scrim>
    </ModalLayer>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  // A view that clips its content clips its shadow too, so there are two.
  raised: {
    width: '100%',
    maxWidth: 440,
    maxHeight: '92%',
    borderRadius: radius.xxl,
    backgroundColor: palette.surface,
    ...shadows.lifted,
  },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: radius.xxl },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { paddingVertical: 14, paddingHorizontal: 20 },
}));
