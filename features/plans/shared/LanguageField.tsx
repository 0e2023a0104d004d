import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/shell/uiKit';

type PlanLanguage = 'english' | 'arabic';

interface Props {
  label: string;
  value: PlanLanguage;
  onChange: (language: PlanLanguage) => void;
}

/** A plan is written for its player, not for whoever asks for it. */
export function LanguageField(props: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSelect
      required={false}
      choices={[
        { id: 'english', name: t('aiPlans.form.english') },
        { id: 'arabic', name: t('aiPlans.form.arabic') },
      ]}
      {...props}
    />
  );
}
