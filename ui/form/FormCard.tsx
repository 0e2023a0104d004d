import type { ReactNode } from 'react';
import { useState } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { usePicking } from '@/platform/oneDialog';
import { themedStyleSheet } from '@/theme';
import { Button } from '@/ui/base/Button';
import { ErrorState } from '@/ui/state/ErrorState';
import { Card } from '@/ui/surface/Card';

import { FormFields } from './FormFields';
import { FormSkeleton } from './FormSkeleton';
import type { StoredRead } from './storedRead';
import { readState } from './storedRead';

interface Props {
  /** What has to be read before there is a form: nothing is written over what nobody has seen. */
  needs: readonly StoredRead[];
  onSubmit: () => void;
  canSubmit: boolean;
  submitting: boolean;
  submitLabel: string;
  submitAccessibilityLabel?: string;
  /** What its fields started from, where they edit a record that is there already. */
  edits?: object;
  children: ReactNode;
}

/** A form that stands on its screen instead of in a dialog. */
export function FormCard({ needs, onSubmit, canSubmit, submitting, submitLabel, ...props }: Props) {
  const { t } = useTranslation();
  const read = readState(needs);
  const [unfit, countUnfit] = useState(0);
  const isPicking = usePicking();
  const isReady = canSubmit && unfit === 0 && !submitting && !isPicking;
  if (read.status === 'failed') return <ErrorState error={read.error} onRetry={read.retry} compact />;
  if (read.status === 'reading') {
    return (
      <Card style={styles.card}>
        <FormSkeleton />
      </Card>
    );
  }
  return (
    <Card style={styles.card}>
      <FormFields held={submitting} edits={props.edits} onUnfit={countUnfit}>
        {props.children}
      </FormFields>
      <Button
        icon="check"
        label={submitting ? t('common.saving') : isPicking ? t('common.loading') : submitLabel}
        accessibilityLabel={submitting ? undefined : props.submitAccessibilityLabel}
        onPress={onSubmit}
        disabled={!isReady}
        busy={submitting}
        style={styles.submit}
      />
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  // Its first label brings a margin of its own.
  card: { paddingTop: 0 },
  submit: { marginTop: 18 },
}));
