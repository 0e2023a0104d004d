import { useState } from 'react';

import { useVisits } from '@/core/screenInView';

import { useTextParams } from './useTextParams';

/** The tab of a screen: the one a link asks for, until the user taps another. */
export function useTabParam<Tab extends string>(
  tabs: readonly Tab[],
  fallback: Tab,
  param = 'tab',
): [Tab, (tab: Tab) => void] {
  const visits = useVisits();
  const asked = useTextParams()[param];
  const requested = tabs.find((tab) => tab === asked);
  const request = `${requested ?? ''}|${tabs.join('|')}`;

  const [state, setState] = useState({ visits, request, tab: requested ?? fallback });
  if (state.request !== request || state.visits !== visits) {
    setState({ visits, request, tab: requested ?? state.tab });
  }
  return [state.tab, (tab) => setState({ visits, request, tab })];
}
