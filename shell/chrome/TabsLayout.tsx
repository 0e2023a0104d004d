import { Tabs } from 'expo-router/js-tabs';

import { FloatingTabBar } from './FloatingTabBar';

/** A screen is built at its first visit and kept; going back walks through the tabs as they were visited. */
export function TabsLayout() {
  return (
    <Tabs
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <FloatingTabBar {...props} />}
    />
  );
}
