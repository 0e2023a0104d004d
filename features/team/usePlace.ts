import { useState } from 'react';

import { leave } from '@/shell/leaving';

export type Segment = 'overview' | 'roster' | 'management';
export type ManagementTab = 'attendance' | 'calendar' | 'evaluation';

interface Place {
  segment: Segment;
  /** The tab of the management segment, also while another segment shows. */
  managed: ManagementTab;
}

/** Where a link to a team leads. */
function placeOf(tab: string): Place {
  switch (tab) {
    case 'attendance':
    case 'calendar':
    case 'evaluation':
      return { segment: 'management', managed: tab };
    case 'athletes':
    case 'roster':
      return { segment: 'roster', managed: 'attendance' };
    default:
      return { segment: 'overview', managed: 'attendance' };
  }
}

/** The place on the screen: the one that the link asks for, until the user goes elsewhere. */
export function usePlace(tab: string): [Place, (changes: Partial<Place>) => void] {
  const [state, setState] = useState({ tab, place: placeOf(tab) });
  if (state.tab !== tab) setState({ tab, place: placeOf(tab) });
  const go = (changes: Partial<Place>) =>
    leave(() => setState({ tab, place: { ...state.place, ...changes } }));
  return [state.place, go];
}
