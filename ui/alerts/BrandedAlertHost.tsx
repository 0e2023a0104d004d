import { useEffect, useState } from 'react';

import { useFocusReturn } from '@/ui/base/keyboardFocus';

import { AlertDialog } from './AlertDialog';
import { registerAlertHost } from './queue';
import type { AlertRequest } from './queue';

interface Shown {
  request: AlertRequest;
  /** Two requests in a row may be the same record's, but never the same dialog. */
  number: number;
}

/** Shows what `Alert.alert` asks for, one dialog at a time. The app draws exactly one, beside its navigator. */
export function BrandedAlertHost() {
  const [shown, setShown] = useState<Shown>();
  useFocusReturn(shown !== undefined);

  useEffect(
    () =>
      registerAlertHost((request) =>
        setShown((last) => request && { request, number: (last?.number ?? 0) + 1 }),
      ),
    [],
  );

  if (!shown) return null;
  const leave = () => setShown((now) => (now === shown ? undefined : now));
  return <AlertDialog key={shown.number} request={shown.request} onGone={leave} />;
}
