import '@/i18n/testing';

import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, useLocalSearchParams } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';

import { queryClient } from '@/core/server/queryClient';
import { currentSession } from '@/core/session/liveSession';
import { AuthProvider } from '@/core/session/authStore';
import type { Tapped } from '@/platform/push';
import { useWayTo } from '@/shell/wayTo';
import { closeAlerts, isRaised } from '@/ui/alerts/queue';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { withoutSave } from '@/ui/form/useFormSave';
import { useFormValues } from '@/ui/form/useFormValues';
import { useWayOut } from '@/ui/form/useWayOut';

import { RootNavigator } from './RootNavigator';

// The router's helpers take away the library behind it.
jest.mock('@/platform/motion', () => ({ useReducedMotion: () => true }));
let mockTap: (tapped: Tapped) => void;
jest.mock('@/platform/push', () => ({
  connectPush: () => ({
    launchedBy: async () => null,
    onTap: (listener: typeof mockTap) => {
      mockTap = listener;
      return () => undefined;
    },
    onMessage: () => () => undefined,
    onNewToken: () => () => undefined,
    onBackgroundMessage: () => undefined,
    deleteToken: async () => undefined,
  }),
}));

function named(name: string) {
  return function NamedScreen() {
    return <Text>{name}</Text>;
  };
}

const routes = {
  _layout: () => (
    <QueryClientProvider client={queryClient}>
      <AuthProvider>
        <RootNavigator />
      </AuthProvider>
    </QueryClientProvider>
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

function Prescription() {
  const form = useFormValues(true, { drug: '' }, 'new');
  const leave = useWayOut(
    form,
    withoutSave(() => undefined),
  );
  return (
    <ModalLayer visible onClose={leave}>
      <TextInput
        accessibilityLabel="Drug"
        value={form.values.drug}
        onChangeText={(drug) => form.change({ drug })}
      />
    </ModalLayer>
  );
}

const InSheet = () => (
  <ModalLayer visible onClose={() => undefined}>
    <Prescription />
  </ModalLayer>
);

const More = () => <Text onPress={useWayTo()('/more')}>more</Text>;

test.each([
  ['waits beneath the screen of a notification, and is asked about before its own goes', Prescription, false],
  ['is asked about at once where the sheet around it would take it away', InSheet, true],
])('a half-written form %s', async (_words, Form, isAskedAtOnce) => {
  jest.useFakeTimers();
  currentSession().signIn('token', { id: 1 });
  const Player = () => (useLocalSearchParams().id === '1' ? <Form /> : <More />);
  renderRouter({ ...routes, '(tabs)/more': named('tools'), 'player-detail': Player }, { initialUrl: '/' });
  await act(async () => router.push('/player-detail?id=1'));
  fireEvent.changeText(screen.getByLabelText('Drug'), 'Ibuprofen');
  await act(async () => mockTap({ data: { url: '/player-detail?id=2' } }));
  // Until then a tap counts as the second one of the same.
  await act(async () => jest.advanceTimersByTime(500));
  expect(isRaised('Discard changes?')).toBe(isAskedAtOnce);
  if (!isAskedAtOnce) {
    await act(async () => fireEvent.press(screen.getByText('more')));
    expect(isRaised('Discard changes?')).toBe(true);
    await act(async () => router.back());
  }
  expect(screen.getByLabelText('Drug').props.value).toBe('Ibuprofen');
  closeAlerts();
  jest.useRealTimers();
});
