import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { NoteLine } from '@/ui/module/MetaLine';

/** A remark between the parts of a sheet. */
export const OverlayNote = (note: Pick<ComponentProps<typeof NoteLine>, 'icon' | 'children'>) => (
  <View style={{ marginTop: 12 }}>
    <NoteLine {...note} />
  </View>
);
