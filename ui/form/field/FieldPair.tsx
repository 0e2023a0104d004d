import { Children, use, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FieldsParted, LabelRoom } from './FieldLabel';

/** Two short fields beside each other, their controls level also where one label takes two lines. */
export function FieldPair({ children }: { children: ReactNode }) {
  const [heights, setHeights] = useState<Record<number, number>>({});
  const highest = Math.max(0, ...Object.values(heights));
  return (
    <View style={[styles.pair, use(FieldsParted) && styles.parted]}>
      {/* While there is only one, it has the whole line. */}
      {Children.map(Children.toArray(children), (field, place) => (
        <LabelRoom
          value={{
            height: highest,
            measured: (height) => setHeights((all) => ({ ...all, [place]: height })),
          }}
        >
          <View style={styles.field}>{field}</View>
        </LabelRoom>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  parted: { rowGap: 14 },
  // On the narrowest phones, where a day with its button would be cut off, each has a line.
  field: { flexGrow: 1, flexBasis: 125 },
});
