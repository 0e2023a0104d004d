import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { UnderHeading } from '@/ui/base/headings';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { Scroller } from '@/ui/screen/Scroller';
import { RaisedCard } from '@/ui/surface/RaisedCard';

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
        <RaisedCard style={styles.card}>
          <OverlayHeader onClose={onClose} {...header} />
          <UnderHeading>
            {scroll ? (
              <Scroller
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                style={styles.body}
                contentContainerStyle={[styles.content, bodyStyle]}
              >
                {children}
              </Scroller>
            ) : (
              <View style={[styles.body, styles.content, bodyStyle]}>{children}</View>
            )}
          </UnderHeading>
          {actions.length > 0 && <OverlayFooter actions={actions} onAction={choose} />}
        </RaisedCard>
      </Scrim>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: 440, maxHeight: '92%' },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { paddingVertical: 14, paddingHorizontal: 20 },
});
