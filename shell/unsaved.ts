import { useAskBeforeLeaving } from '@/shell/leaving';
import { useAskToDiscard } from '@/ui/form/askToDiscard';

/**
 * For entries outside a dialog: whoever leaves with some is asked whether to give them up. The screen may stay behind
 * the next one, so `forget` takes them away then, lest they come back looking like something stored.
 */
export function useUnsaved(isChanged: boolean, isSaving: boolean, forget: () => void): void {
  const ask = useAskToDiscard(isSaving, isChanged, forget);
  useAskBeforeLeaving(isChanged ? ask : undefined);
}
