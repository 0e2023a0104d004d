import { useEffect, useState } from 'react';

import { AlertDialog } from './AlertDialog';
import { registerAlertHost } from './queue';
import type { AlertRequest } from './queue';

interface Shown {
  request: AlertRequest;
  /** Never given twice: one that comes in the moment in which the last one has gone would go with it. */
  number: number;
}

/** Shows what `Alert.alert` asks for, one dialog at a time. The app draws exactly one, beside its navigator. */
export function BrandedAlertHost() {
  const [shown, setShown] = useState<Shown>();

  useEffect(() => {
    let number = 0;
    return registerAlertHost((request) => {
      number += 1;
      setShown(request && { request, number });
    });
  }, []);

  if (!shown) return null;
  const leave = () => setShown((now) => (now === shown ? undefined : now));
  return <AlertDialog key={shown.number} request={shown.request} onGone={leave} />;
}
