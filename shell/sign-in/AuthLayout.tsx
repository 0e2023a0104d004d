import { Stack } from 'expo-router';
import { Suspense, useDeferredValue } from 'react';
import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';

import { useScreenScript } from '@/platform/scripts';
import { startPictureIsTapped, startPictureShows } from '@/platform/startPicture';

import { isPath } from '../access';
import { ScreenFrame } from '../chrome/ScreenFrame';
import { ScreenTitle } from '../chrome/ScreenTitle';
import type { Path } from '../routes';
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
            <Suspense>{isPath(path) && <Arriving path={path}>{children}</Arriving>}</Suspense>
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

/** A browser waits for the script of a screen at its first visit, also when the connection breaks. */
function Arriving({ path, children }: { path: Path; children: ReactNode }) {
  useScreenScript(path);
  return (
    <>
      <ScreenTitle path={path} />
      {path === '/landing' ? <AfterTheTapped>{children}</AfterTheTapped> : children}
    </>
  );
}

/** Who has already tapped a button of the landing screen's picture sees that next screen first. */
function AfterTheTapped({ children }: { children: ReactNode }) {
  return useDeferredValue(true, !startPictureIsTapped()) && children;
}
