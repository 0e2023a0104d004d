import { StyleSheet, View } from 'react-native';

import { BrandLoader } from '@/ui/screen/BrandLoader';

import BrandBackdrop from './BrandBackdrop';

/** What a screen shows until its script has come: only a browser has to wait for that. */
export function FirstVisit() {
  return (
    <View style={styles.screen}>
      <BrandBackdrop />
      <BrandLoader />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
});
