import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import type { IconName } from '@/ui/base/Icon';
import { OverlayHeader } from '@/ui/sheet/OverlayHeader';
import { ErrorState } from '@/ui/state/ErrorState';

import { FormBody } from './FormBody';
import { FormFooter } from './FormFooter';
import { FormFrame } from './FormFrame';
import { FormSkeleton } from './FormSkeleton';
import type { StoredRead } from './storedRead';
import { readState } from './storedRead';
import type { Form } from './useFormValues';

interface Props {
  /** Open with what `useFormValues` holds. Until that is read the form can't be saved. */
  form: Pick<Form, 'open' | 'stored'>;
  onClose: () => void;
  onSubmit: () => void;
  title: string;
  subtitle?: string;
  eyebrow?: string;
  icon?: IconName;
  submitLabel?: string;
  submitAccessibilityLabel?: string;
  submittingLabel?: string;
  /** Whoever must not send twice folds the running save into it. */
  canSubmit: boolean;
  submitting?: boolean;
  /** The queries of lists without which nothing can be filled in. */
  needs?: readonly StoredRead[];
  children: ReactNode;
}

/** The dialog of every form. The owner decides when the entries may be sent. */
export function FormModal({
  form,
  needs = [],
  onClose,
  onSubmit,
  canSubmit,
  submitting = false,
  children,
  ...texts
}: Props) {
  const { t } = useTranslation();
  const read = readState([form.stored, ...needs]);
  return (
    <FormFrame visible={form.open} onClose={onClose} label={texts.title}>
      <OverlayHeader
        icon={texts.icon}
        eyebrow={texts.eyebrow}
        title={texts.title}
        subtitle={texts.subtitle}
        onClose={onClose}
      />
      <FormBody>
        {read.status === 'reading' && <FormSkeleton />}
        {read.status === 'failed' && (
          <View style={{ marginTop: 14 }}>
            <ErrorState error={read.error} onRetry={read.retry} compact />
          </View>
        )}
        {read.status === 'read' && children}
      </FormBody>
      <FormFooter
        onCancel={onClose}
        onSubmit={onSubmit}
        canSubmit={canSubmit && read.status === 'read'}
        label={
          submitting
            ? (texts.submittingLabel ?? t('common.saving'))
            : (texts.submitLabel ?? t('common.saveShort'))
        }
        accessibilityLabel={texts.submitAccessibilityLabel ?? texts.submitLabel ?? t('common.saveShort')}
      />
    </FormFrame>
  );
}
