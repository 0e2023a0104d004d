import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { themedStyleSheet } from '@/theme';
import { UnderHeading } from '@/ui/base/headings';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { column } from '@/ui/screen/column';
import { Scroller } from '@/ui/screen/Scroller';
import { RaisedCard } from '@/ui/surface/RaisedCard';

import { useSheetActions } from './actions';
import type { SheetAction } from './actions';
import { OverlayFooter } from './OverlayFooter';
import { OverlayHeader } from './OverlayHeader';
import type { OverlayHeaderProps } from './OverlayHeader';
import { Scrim } from './Scrim';

export interface DetailSheetProps extends Omit<OverlayHeaderProps, 'closeLabel' | 'back' | 'style'> {
  visible: boolean;
  /** What a touch beside the sheet does, in words. */
  closeLabel?: string;
  /** A record that takes the whole screen: an arrow at its head leads back, or the "cross" closes it. */
  fullScreen?: boolean | 'cross';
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
  closeLabel,
  fullScreen = false,
  ...header
}: DetailSheetProps) {
  const { choose, runChosen } = useSheetActions(onClose);
  const { top, bottom } = useSafeAreaInsets();
  const bodyStyles = [styles.body, fullScreen && styles.fills];
  const contentStyles = [styles.content, fullScreen && column, bodyStyle];
  const content = (
    <>
      <OverlayHeader
        {...header}
        onClose={onClose}
        back={fullScreen === true}
        style={fullScreen && { paddingTop: top + 18 }}
      />
      <UnderHeading>
        {scroll ? (
          <Scroller
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={bodyStyles}
            contentContainerStyle={contentStyles}
          >
            {children}
          </Scroller>
        ) : (
          <View style={[bodyStyles, contentStyles]}>{children}</View>
        )}
      </UnderHeading>
      {actions.length > 0 && <OverlayFooter actions={actions} onAction={choose} />}
    </>
  );
  return (
    <ModalLayer
      visible={visible}
      onClose={onClose}
      onClosed={runChosen}
      label={header.title}
      animationType={fullScreen ? 'slide' : 'fade'}
    >
      {fullScreen ? (
        <View style={[styles.screen, { paddingBottom: bottom }]}>{content}</View>
      ) : (
        <Scrim onPress={onClose} closeLabel={closeLabel}>
          <RaisedCard style={styles.card}>{content}</RaisedCard>
        </Scrim>
      )}
    </ModalLayer>
  );
}

const styles = themedStyleSheet((palette) => ({
  screen: { flex: 1, backgroundColor: palette.surface },
  card: { maxWidth: 440, maxHeight: '92%' },
  body: { flexGrow: 0, flexShrink: 1 },
  fills: { flexGrow: 1 },
  content: { paddingVertical: 14, paddingHorizontal: 20 },
}));
