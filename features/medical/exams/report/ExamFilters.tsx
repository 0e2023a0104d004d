import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterPicker, optionLabels } from '@/shell/uiKit';

import type { ExamReportFilters } from '../calls';
import { useExamDefinitions } from '../hooks';
import type { ExamPlayerRow } from '../records';
import { docStatusKey, EXAM_DOC_STATUSES, EXAM_VERIFICATION_STATUSES, verificationKey } from '../status';

interface Props {
  filters: ExamReportFilters;
  /** The players that are shown: the club has no list of severities but what they have. */
  rows: readonly ExamPlayerRow[];
  onChange: (changes: Partial<ExamReportFilters>) => void;
}

export function ExamFilters({ filters, rows, onChange }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const examinations = useExamDefinitions();
  const severities = severitiesIn(rows);
  const named = (list: readonly { id: string; name: string }[] = []) =>
    list.map(({ id, name }) => ({ id, label: name }));
  return (
    <>
      <FilterPicker
        icon="sports_soccer"
        label={t('medical.examReport.filter.sport')}
        allLabel={t('medical.examReport.filter.allSports')}
        options={named(optionLabels(sports.data ?? [], sportChoice).options)}
        query={sports}
        value={filters.sportId || null}
        onChange={(id) => onChange({ sportId: id ?? '' })}
      />
      <FilterPicker
        icon="upload_file"
        label={t('medical.examReport.filter.documentation')}
        allLabel={t('medical.examReport.filter.allDocumentation')}
        options={EXAM_DOC_STATUSES.map((id) => ({ id, label: t(docStatusKey(id)) }))}
        value={filters.status || null}
        onChange={(id) => onChange({ status: id ?? '' })}
      />
      <FilterPicker
        icon="verified"
        label={t('medical.examReport.filter.verification')}
        allLabel={t('medical.examReport.filter.allVerification')}
        options={EXAM_VERIFICATION_STATUSES.map((id) => ({ id, label: t(verificationKey(id)) }))}
        value={filters.verificationStatus || null}
        onChange={(id) => onChange({ verificationStatus: id ?? '' })}
      />
      <FilterPicker
        icon="biotech"
        label={t('medical.examReport.filter.examination')}
        allLabel={t('medical.examReport.filter.allExaminations')}
        options={named(examinations.data)}
        query={examinations}
        value={filters.examinationId || null}
        onChange={(id) => onChange({ examinationId: id ?? '' })}
      />
      {/* What is chosen can be taken back also when nobody is left who has it. */}
      {(severities.length > 0 || filters.severityId !== '') && (
        <FilterPicker
          icon="science"
          label={t('medical.examReport.filter.severity')}
          allLabel={t('medical.examReport.filter.allSeverities')}
          options={severities}
          value={filters.severityId || null}
          onChange={(id) => onChange({ severityId: id ?? '' })}
        />
      )}
    </>
  );
}

function severitiesIn(rows: readonly ExamPlayerRow[]) {
  const found = rows.flatMap(({ examinations }) => examinations.flatMap(({ severity }) => severity ?? []));
  const labels = new Map(found.map(({ id, name }) => [id, name]));
  return [...labels].filter(([id]) => id !== '').map(([id, label]) => ({ id, label }));
}
