import type { ComponentProps } from 'react';

import { useDownload } from '@/data/shared/downloads';
import { useTranslation } from '@/i18n/useTranslation';
import { failureMessage, PrimaryAction, tellFailure } from '@/shell/uiKit';

interface Props extends Pick<ComponentProps<typeof PrimaryAction>, 'label' | 'accessibilityLabel' | 'style'> {
  /** Of the list. */
  name: string;
  onExport: () => Promise<void>;
  /** What is said of a failure that says nothing itself. */
  wordless: string;
}

/** Hands the user a list as a file, which takes the server a while. */
export function ExportButton({ name, onExport, wordless, ...button }: Props) {
  const { t } = useTranslation();
  const { mutate, isPending } = useDownload(name, onExport, (failure) =>
    tellFailure(t('rewards.exportFailed'), failure, (told) => failureMessage(told, t, wordless)),
  );
  return <PrimaryAction {...button} tone="ghost" icon="download" busy={isPending} onPress={() => mutate()} />;
}
