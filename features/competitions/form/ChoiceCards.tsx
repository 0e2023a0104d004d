import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormChoice } from '@/shell/uiKit';

/** A section's first question needs no label of its own, only its distance from the heading. */
export const ChoiceCards = <Value extends string>(props: ComponentProps<typeof FormChoice<Value>>) => (
  <View style={styles.cards}>
    <FormChoice {...props} />
  </View>
);

const styles = StyleSheet.create({ cards: { marginTop: 12 } });
