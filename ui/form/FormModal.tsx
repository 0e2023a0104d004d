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

interface Props {
  visible: boolean;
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
  /**
   * The queries whose records the form starts from. Until they are read it shows that they are coming, or a retry,
   * and can't be saved.
   */
  stored?: StoredRead | readonly StoredRead[];
  children: ReactNode;
}

/** The dialog of every form. The values are the owner's, who also decides when they may be sent. */
export function FormModal({
  visible,
  onClose,
  onSubmit,
  canSubmit,
  submitting = false,
  stored = [],
  ...form
}: Props) {
  const { t } = useTranslation();
  const read = readState([stored].flat());
  return (
    <FormFrame visible={visible} onClose={onClose} label={form.title}>
      <OverlayHeader
        icon={form.icon}
        eyebrow={form.eyebrow}
        title={form.title}
        subtitle={form.subtitle}
        onClose={onClose}
      />
      <FormBody>
        {read.status === 'reading' && <FormSkeleton />}
        {read.status === 'failed' && (
          <View style={{ marginTop: 14 }}>
            <ErrorState error={read.error} onRetry={read.retry} compact />
          </View>
        )}
        {read.status === 'read' && form.children}
      </FormBody>
      <FormFooter
        onCancel={onClose}
        onSubmit={onSubmit}
        canSubmit={canSubmit && read.status === 'read'}
        label={
          submitting
            ? (form.submittingLabel ?? t('common.saving'))
            : (form.submitLabel ?? t('common.saveShort'))
        }
        accessibilityLabel={form.submitAccessibilityLabel ?? form.submitLabel ?? t('common.saveShort')}
      />
    </FormFrame>
  );
}
