import '@/i18n/testing';

import { act, screen } from '@testing-library/react-native';
import { router, useLocalSearchParams } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';
import { Text } from 'react-native';

import { currentSession } from '@/core/session/liveSession';
import { AuthProvider } from '@/core/session/authStore';

import { RootNavigator } from './RootNavigator';

jest.mock('@/platform/push', () => ({ connectPush: () => null }));

function named(name: string) {
  return function NamedScreen() {
    return <Text>{name}</Text>;
  };
}

const routes = {
  _layout: () => (
    <AuthProvider>
      <RootNavigator />
    </AuthProvider>
  ),
  '(tabs)/index': named('home'),
  '(auth)/landing': named('landing'),
  'player-detail': named('player'),
  discover: named('discover'),
};

test.each(['/player-detail?id=2', '/discover'])(
  'signing out on %s takes the screens below along',
  async (top) => {
    currentSession().signIn('token', { id: 1 });
    renderRouter(routes, { initialUrl: '/' });
    await act(async () => router.push('/player-detail?id=1'));
    await act(async () => router.push(top));
    expect(screen.getByText('home', { includeHiddenElements: true })).toBeTruthy();
    await act(async () => currentSession().signOut());
    expect(screen.getByText('landing')).toBeOnTheScreen();
    for (const name of ['home', 'player', 'discover']) {
      expect(screen.queryByText(name, { includeHiddenElements: true })).toBeNull();
    }
  },
);

test('what is open for one record isn’t taken along to the next', async () => {
  const Player = () => <Text>{`opened for ${useState(useLocalSearchParams().id)[0]}`}</Text>;
  currentSession().signIn('token', { id: 1 });
  renderRouter({ ...routes, 'player-detail': Player }, { initialUrl: '/player-detail?id=1' });
  expect(screen.getByText('opened for 1')).toBeOnTheScreen();
  // As a phone follows a link.
  await act(async () => router.navigate('/player-detail?id=2'));
  expect(screen.getByText('opened for 2')).toBeOnTheScreen();
});
