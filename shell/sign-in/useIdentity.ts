import { useState } from 'react';

import { splitNumber } from '@/core/countries/phoneNumbers';
import { validateLoginIdentity } from '@/core/session/loginIdentity';
import { useTranslation } from '@/i18n/useTranslation';

import type { Method } from './form/MethodToggle';

/** What somebody is known by to the club: a phone number or an e-mail address. Each keeps its own text. */
export function useIdentity(mobile = '', check: typeof validateLoginIdentity = validateLoginIdentity) {
  const { t } = useTranslation();
  const [method, setMethod] = useState<Method>('phone');
  const [known] = useState(() => splitNumber(mobile));
  const [texts, setTexts] = useState({ phone: known.number, email: '' });
  const [region, setRegion] = useState(known.region);
  const [touched, setTouched] = useState(false);

  const text = texts[method];
  const { valid, errorKey, e164 } = check(text, method, region);

  return {
    method,
    text,
    region,
    valid,
    /** As the server knows it. */
    identifier: e164 ?? text.trim(),
    error: touched && errorKey ? t(errorKey) : null,
    setText: (typed: string) => setTexts({ ...texts, [method]: typed }),
    setRegion,
    leave: () => setTouched(true),
    setMethod: (next: Method) => {
      setMethod(next);
      setTouched(false);
    },
  };
}

export type Identity = ReturnType<typeof useIdentity>;
