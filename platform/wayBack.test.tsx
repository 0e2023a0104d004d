import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';
import { Text } from 'react-native';

import { useBackSteps } from './wayBack';

function Part({ name }: { name: string }) {
  const [hasStep, setStep] = useState(false);
  useBackSteps(hasStep, () => setStep(false));
  return <Text onPress={() => setStep(!hasStep)}>{name}</Text>;
}

function Shop() {
  return (
    <>
      <Part name="one" />
      <Part name="other" />
    </>
  );
}

test('an iPhone’s swipe rests while any part of the screen has a step to go back', async () => {
  renderRouter({ _layout: () => <Stack />, index: () => null, shop: Shop }, { initialUrl: '/' });
  await act(async () => router.push('/shop'));
  const press = (name: string) => {
    fireEvent.press(screen.getByText(name));
    return screen.UNSAFE_queryAllByProps({ gestureEnabled: false }).length > 0;
  };
  const taps = ['one', 'other', 'one', 'other'];
  expect(taps.map(press)).toEqual([true, true, true, false]);
});
