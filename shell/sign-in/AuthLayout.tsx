import { Stack } from 'expo-router';
import { useDeferredValue } from 'react';
import { Platform, View } from 'react-native';

import { startPictureShows } from '@/platform/startPicture';

import { isPath } from '../access';
import { ScreenFrame } from '../chrome/ScreenFrame';
import { ScreenTitle } from '../chrome/ScreenTitle';
import { authTheme } from './look/authTheme';

const background = { flex: 1, backgroundColor: authTheme.bg };

export function AuthLayout() {
  // The way here is one step for a browser; what is deferred it draws in small ones, and can answer between them. A
  // start has small steps by itself.
  const due = useDeferredValue(true, Platform.OS !== 'web' || startPictureShows());
  if (!due) return <View style={background} />;
  return (
    <Stack
      screenOptions={{ headerShown: false, contentStyle: background }}
      screenLayout={({ route, children }) => {
        const path = `/${route.name}`;
        return (
          <ScreenFrame>
            {isPath(path) && <ScreenTitle path={path} />}
            {children}
          </ScreenFrame>
        );
      }}
    >
      <Stack.Screen name="landing" />
      <Stack.Screen name="login" />
      <Stack.Screen name="activate" />
      <Stack.Screen name="forgot-password" />
    </Stack>
  );
}
