import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Button } from '@/ui/base/Button';
import { Text } from '@/ui/base/Text';
import { ErrorState } from '@/ui/state/ErrorState';
import { Card } from '@/ui/surface/Card';

import { FormFields } from './FormFields';
import { FormSkeleton } from './FormSkeleton';
import type { StoredRead } from './storedRead';
import { readState } from './storedRead';
import { useUnfinishedFields } from './unfinished';

interface Props {
  /** What has to be read before there is a form: nothing is written over what nobody has seen. */
  needs: readonly StoredRead[];
  onSubmit: () => void;
  canSubmit: boolean;
  submitting: boolean;
  submitLabel: string;
  submitAccessibilityLabel?: string;
  children: ReactNode;
}

/** A form that stands on its screen instead of in a dialog. */
export function FormCard({ needs, onSubmit, canSubmit, submitting, submitLabel, ...props }: Props) {
  const { t } = useTranslation();
  const read = readState(needs);
  const [unfinished, report] = useUnfinishedFields();
  const isReady = canSubmit && !submitting;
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
      <FormFields report={report} held={submitting}>
        {props.children}
      </FormFields>
      {unfinished.length > 0 && (
        <Text size="caption" weight="semibold" color={colors.muted} style={styles.unfinished}>
          {t('form.stillNeeded', { fields: unfinished.join(t('form.comma')) })}
        </Text>
      )}
      <Button
        icon="check"
        label={submitting ? t('common.saving') : submitLabel}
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
  unfinished: { marginTop: 14 },
  submit: { marginTop: 18 },
}));
