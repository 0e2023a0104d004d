import type { NamedOption } from '@/data/shared/options';
import { UserPicker } from '@/features/athletes/shared/people/UserPicker';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  value: NamedOption | null;
  onChange: (coach: NamedOption) => void;
}

export function CoachField(field: Props) {
  const { t } = useTranslation();
  return (
    <UserPicker
      {...field}
      role="Coach"
      label={t('coachEvaluations.form.coach')}
      placeholder={t('coachEvaluations.form.coachPlaceholder')}
      searchPlaceholder={t('coachEvaluations.form.coachSearchPlaceholder')}
      emptyHint={t('coachEvaluations.form.coachEmptyHint')}
      noResults={t('common.noResults')}
    />
  );
}
