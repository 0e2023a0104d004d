import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/shell/uiKit';

import { useExamDefinitions } from '../hooks';

interface Props {
  value: string;
  onChange: (examinationId: string) => void;
}

/** What the document answers, when nobody has told yet. */
export function ExaminationField({ value, onChange }: Props) {
  const { t } = useTranslation();
  const examinations = useExamDefinitions();
  return (
    <ChoiceSelect
      label={t('medical.examReport.review.examination')}
      placeholder={t('medical.examReport.review.examinationPlaceholder')}
      hint={t('medical.examReport.review.examinationWhy')}
      choices={examinations.data ?? []}
      query={examinations}
      value={value}
      onChange={onChange}
    />
  );
}
