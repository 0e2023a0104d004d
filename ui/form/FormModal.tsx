import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import type { IconName } from '@/ui/base/Icon';
import { OverlayHeader } from '@/ui/sheet/OverlayHeader';
import { ErrorState } from '@/ui/state/ErrorState';

import { askToDiscard } from './askToDiscard';
import { FormFooter } from './FormFooter';
import { FormFrame } from './FormFrame';
import { FormSkeleton } from './FormSkeleton';
import type { StoredRead } from './storedRead';
import { readState } from './storedRead';
import { FormReport, useUnfinishedFields } from './unfinished';
import type { Form } from './useFormValues';

interface Props {
  /** Open with what `useFormValues` holds. Until that is read the form can't be saved. */
  form: Pick<Form, 'open' | 'stored' | 'isChanged'>;
  /** Runs after a question when that loses what has been entered. */
  onClose: () => void;
  /** In a form of several steps, from the second on. */
  onBack?: () => void;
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
  /** Why the last save came to nothing, for forms that tell it themselves. */
  failure?: string;
  /** The queries of lists without which nothing can be filled in. */
  needs?: readonly StoredRead[];
  children: ReactNode;
}

/**
 * The dialog of every form. The owner decides when the entries may be sent; while they may not, it names the fields
 * that are still to be filled in or put right.
 */
export function FormModal({
  form,
  needs = [],
  onClose,
  onBack,
  onSubmit,
  canSubmit,
  submitting = false,
  failure,
  children,
  ...texts
}: Props) {
  const { t } = useTranslation();
  const read = readState([form.stored, ...needs]);
  const [unfinished, report] = useUnfinishedFields();
  const leave = () => (!submitting && form.isChanged() ? askToDiscard(onClose) : onClose());
  return (
    <FormFrame
      visible={form.open}
      onClose={leave}
      label={texts.title}
      head={
        <OverlayHeader
          icon={texts.icon}
          eyebrow={texts.eyebrow}
          title={texts.title}
          subtitle={texts.subtitle}
          onClose={leave}
        />
      }
      footer={
        <FormFooter
          onCancel={leave}
          onBack={onBack}
          onSubmit={onSubmit}
          canSubmit={canSubmit && read.status === 'read'}
          unfinished={submitting ? [] : unfinished}
          failure={failure}
          label={
            submitting
              ? (texts.submittingLabel ?? t('common.saving'))
              : (texts.submitLabel ?? t('common.saveShort'))
          }
          accessibilityLabel={texts.submitAccessibilityLabel ?? texts.submitLabel ?? t('common.saveShort')}
        />
      }
    >
      {read.status === 'reading' && <FormSkeleton />}
      {read.status === 'failed' && (
        <View style={{ marginTop: 14 }}>
          <ErrorState error={read.error} onRetry={read.retry} compact />
        </View>
      )}
      {read.status === 'read' && <FormReport value={report}>{children}</FormReport>}
    </FormFrame>
  );
}
