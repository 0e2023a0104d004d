import { DATA_START_ISO, isValidIsoDate } from '@/core/dates/dateValues';
import { useDayNow } from '@/core/dates/useToday';
import { noticeOf } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  DateField,
  FieldPair,
  FormHint,
  FormModal,
  FormSection,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { ruleName } from '../words';
import { useRunDetection } from './hooks';
import type { AnomalyRule, DetectionResult } from './records';
import { RunTarget } from './RunTarget';

interface Props {
  /** The dialog is open while there is one; without a rule, all that are enabled run. */
  run: { rule?: AnomalyRule } | undefined;
  /** How many those are. */
  enabled: number;
  onClose: () => void;
}

/** Has the server look for coaches to flag. */
export function RunDetectionModal({ run, enabled, onClose }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const entries = useFormValues(run !== undefined, { from: `${today.slice(0, 4)}-01-01`, to: today }, 'new');
  const { values, change } = entries;
  const { from, to } = values;
  const rule = run?.rule;
  const areDates = isValidIsoDate(from) && isValidIsoDate(to);
  const mayRun = rule ? rule.isEnabled : enabled > 0;

  const failTitle = t('coachEvaluations.anomalies.run.failedTitle');
  const runDetection = useRunDetection();
  const saving = useFormSave(entries, failTitle, onClose, {
    textOf: useApiErrorText(),
    tellsInForm: 'too',
    // There may be new alerts.
    tellsWhenClosed: true,
  });
  const tell = ({ alertsCreated: count }: DetectionResult, isHere: boolean) =>
    Alert.alert(
      t('coachEvaluations.anomalies.run.doneTitle'),
      noticeOf(
        isHere,
        [rule ? ruleName(rule) : t('coachEvaluations.anomalies.run.allRules')],
        count === null
          ? t('coachEvaluations.anomalies.run.doneBody')
          : t('coachEvaluations.anomalies.run.doneBodyCount', { count }),
      ),
    );
  return (
    <FormModal
      form={entries}
      saving={saving}
      onSubmit={() =>
        saving.send(runDetection, { ruleId: rule?.id, window: { from_date: from, to_date: to } }, tell)
      }
      icon="radar"
      eyebrow={t('coachEvaluations.anomalies.rules.eyebrow')}
      title={t('coachEvaluations.anomalies.run.title')}
      subtitle={
        rule
          ? t('coachEvaluations.anomalies.run.subtitleOne', { name: ruleName(rule) })
          : t('coachEvaluations.anomalies.run.subtitleAll')
      }
      submitLabel={t('coachEvaluations.anomalies.run.submit')}
      submitAccessibilityLabel={t('coachEvaluations.anomalies.run.a11ySubmit')}
      submittingLabel={t('coachEvaluations.anomalies.run.running')}
      canSubmit={areDates && from <= to && mayRun}
    >
      <FormSection icon="date_range" title={t('coachEvaluations.anomalies.run.windowSection')} />
      <FieldPair>
        <DateField
          label={t('coachEvaluations.anomalies.run.from')}
          minDate={DATA_START_ISO}
          maxDate={isValidIsoDate(to) ? to : undefined}
          value={from}
          onChange={(date) => change({ from: date })}
        />
        <DateField
          label={t('coachEvaluations.anomalies.run.to')}
          minDate={isValidIsoDate(from) ? from : DATA_START_ISO}
          value={to}
          onChange={(date) => change({ to: date })}
        />
      </FieldPair>
      {areDates && from > to ? (
        <FormHint tone="error">{t('coachEvaluations.anomalies.run.badRange')}</FormHint>
      ) : (
        <FormHint>{t('coachEvaluations.anomalies.run.windowHint')}</FormHint>
      )}
      <FormSection icon="rule" title={t('coachEvaluations.anomalies.run.targetSection')} />
      <RunTarget rule={rule} enabled={enabled} mayRun={mayRun} />
    </FormModal>
  );
}
