import type { ComponentProps } from 'react';

import { useMutationOnce } from '@/core/server/once';
import { useTranslation } from '@/i18n/useTranslation';
import { PrimaryAction, tellFailure } from '@/shell/uiKit';

interface Props extends Pick<
  ComponentProps<typeof PrimaryAction>,
  'label' | 'accessibilityLabel' | 'shares'
> {
  onExport: () => Promise<void>;
}

/** Hands the user a list as a file, which takes the server a while. */
export function ExportButton({ onExport, ...button }: Props) {
  const { t } = useTranslation();
  const { mutate, isPending } = useMutationOnce({
    mutationFn: onExport,
    meta: { isEntry: false },
    onError: (failure) => tellFailure(t('rewards.exportFailed'), failure),
  });
  return <PrimaryAction {...button} tone="ghost" icon="download" busy={isPending} onPress={() => mutate()} />;
}
