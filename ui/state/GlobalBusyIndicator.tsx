import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';

import { FloatingPill } from './FloatingPill';
import type { PillContent } from './FloatingPill';
import { useMutationResult, useRunningLabels } from './mutationLabels';

/** One small pill for all writes to the server: that they run, and how they ended if they have a word for it. */
export function GlobalBusyIndicator({ label }: { label?: string }) {
  const { t } = useTranslation();
  const running = useRunningLabels();
  const result = useMutationResult();
  const due: PillContent | undefined = running.length
    ? { tone: 'busy', text: running.find(Boolean) ?? label ?? t('kit.updating') }
    : result;

  const [shown, setShown] = useState<PillContent>();
  if (due && (due.tone !== shown?.tone || due.text !== shown.text)) setShown(due);
  if (!shown) return null;
  return <FloatingPill {...shown} leaving={!due} onGone={() => setShown(undefined)} />;
}
