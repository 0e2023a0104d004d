import type { ComponentType, ReactNode, RefObject } from 'react';
import { useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isLayoutRTL } from '@/platform/layoutDirection';

import { DropdownPanel } from './DropdownPanel';
import type { Frame } from './placeDropdown';
import { placeDropdown, placeSideways } from './placeDropdown';
import { rowKeys } from './rowKeys';
import { USUAL_KEYBOARD, useScreenSpace } from './screenSpace';

interface Props {
  anchor: RefObject<View | null>;
  anchorHeight: number;
  searchable: boolean;
  onRequestClose: () => void;
  panel?: ComponentType<{ children: ReactNode }>;
  children: ReactNode;
}

/** The panel of an open dropdown, at its field; a tap beside it closes it. */
export function FloatingPanel({
  anchor,
  anchorHeight,
  searchable,
  onRequestClose,
  panel: Panel = DropdownPanel,
  children,
}: Props) {
  const [frame, setFrame] = useState<Frame | null>(null);
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { height, keyboard } = useScreenSpace();

  // The page may move under the panel when the keyboard comes or goes, or the phone is turned.
  useLayoutEffect(() => {
    let current = true;
    anchor.current?.measureInWindow((x, y, ...size) => {
      if (current) setFrame({ x, y, width: size[0], height: size[1] });
    });
    return () => {
      current = false;
    };
  }, [anchor, anchorHeight, keyboard, width, height]);

  if (!frame) return null;
  // A search field calls the keyboard: its room is kept free from the start, so that the panel needn't jump.
  const covered = keyboard || (searchable ? height * USUAL_KEYBOARD : 0);
  const place = placeDropdown(frame, { top: insets.top, bottom: height - covered });
  const side = placeSideways(frame, width, isLayoutRTL());

  return (
    <>
      {/* Closes when the touch is over: a browser would pass its end on to what lies below. */}
      <Pressable
        onPress={onRequestClose}
        accessible={false}
        aria-hidden
        tabIndex={-1}
        style={styles.beside}
      />
      <View
        pointerEvents="box-none"
        onAccessibilityEscape={onRequestClose}
        {...(rowKeys as object)}
        style={[
          styles.strip,
          side,
          {
            top: place.top,
            height: place.height,
            justifyContent: place.upward ? 'flex-end' : 'flex-start',
          },
        ]}
      >
        <Panel>{children}</Panel>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute' },
  beside: { ...StyleSheet.absoluteFill, cursor: 'auto' },
});
