import type { ReactNode } from 'react';
import { createContext, use, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Platform, View } from 'react-native';

/** No source tells how long an iPhone takes. This is longer than anybody has measured. */
const FADE = 900;

/** The screen, a dialog or a picker of the phone's. */
interface Layer {
  /** What it presents, until nothing is left of that. */
  above?: Layer;
  comes?: boolean;
  fades?: boolean;
}

const screen: Layer = {};
const Below = createContext(screen);

/** What a user would never see, or never get rid of. */
let faults: string[] = [];

beforeEach(() => {
  // React draws when it finds time, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  faults = [];
  screen.above = undefined;
});
afterEach(() => expect(faults).toEqual([]));

/** Whether it shows. */
function present(layer: Layer, below: Layer, time: number, shown: () => void): boolean {
  if (layer.fades)
    faults.push('A dialog was shown again while it faded: from now on nothing can be touched.');
  if (below.above ?? below.fades) {
    faults.push('A dialog never shows: the one before it is still there.');
    return false;
  }
  below.above = layer;
  layer.comes = true;
  setTimeout(() => {
    layer.comes = false;
    shown();
  }, time);
  return true;
}

function dismiss(layer: Layer, below: Layer, time: number, gone: () => void): void {
  if (layer.above) faults.push('A dialog stays, empty: it was closed before the one above it had gone.');
  if (layer.comes) faults.push('A dialog stays, empty: it was closed while it still came.');
  layer.fades = true;
  setTimeout(() => {
    layer.fades = false;
    if (below.above === layer) below.above = undefined;
    gone();
  }, time);
}

function uppermost(): Layer {
  let layer = screen;
  while (layer.above && !layer.above.fades) layer = layer.above;
  return layer;
}

/** Until then an iPhone hears no touches. */
export const isFading = (): boolean => uppermost().above !== undefined;

/** A picker of the phone's stands on the uppermost dialog, and is refused as another dialog would be. */
export async function showPicker(closes?: Promise<void>): Promise<void> {
  const below = uppermost();
  if (below.above) {
    faults.push('A picker never shows: the dialog before it is still there.');
    return new Promise(() => {});
  }
  below.above = {};
  await closes;
  below.above = undefined;
}

interface Props {
  visible: boolean;
  animationType: 'none' | 'fade' | 'slide';
  onShow?: () => void;
  onDismiss: () => void;
  children: ReactNode;
}

/** The phone's side of a Modal. On an iPhone it has rules: RCTModalHostViewComponentView.mm, and UIKit behind it. */
export default function ModalHostView({ visible, animationType, onShow, onDismiss, children }: Props) {
  const below = use(Below);
  const [layer] = useState<Layer>({});
  const shown = useEffectEvent(() => onShow?.());
  const gone = useEffectEvent(onDismiss);
  useLayoutEffect(() => {
    if (!visible) return;
    if (Platform.OS !== 'ios') return shown();
    const time = animationType === 'none' ? 0 : FADE;
    if (!present(layer, below, time, shown)) return;
    return () => dismiss(layer, below, time, gone);
  }, [visible, animationType, layer, below]);
  return (
    <Below value={layer}>
      <View>{children}</View>
    </Below>
  );
}
