import { Tabs } from 'expo-router/js-tabs';
import { Platform } from 'react-native';

import { FloatingTabBar } from './FloatingTabBar';

// Going back walks through the tabs as they were visited. A browser counts each visit, as it does with pages.
const BACK = Platform.OS === 'web' ? 'fullHistory' : 'history';

/** A screen is built at its first visit, and kept. */
export function TabsLayout() {
  return (
    <Tabs
      backBehavior={BACK}
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <FloatingTabBar {...props} />}
    />
  );
}
