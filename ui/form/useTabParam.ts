import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';

/** The tab of a screen: the one a link asks for, until the user taps another. */
export function useTabParam<Tab extends string>(
  tabs: readonly Tab[],
  fallback: Tab,
  param = 'tab',
): [Tab, (tab: Tab) => void] {
  const asked = useLocalSearchParams()[param];
  const requested = tabs.find((tab) => tab === asked);
  const request = `${requested ?? ''}|${tabs.join('|')}`;

  const [state, setState] = useState({ request, tab: requested ?? fallback });
  if (state.request !== request) {
    setState({ request, tab: requested ?? state.tab });
  }
  return [state.tab, (tab) => setState({ request, tab })];
}
