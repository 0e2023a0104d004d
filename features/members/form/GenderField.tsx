import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/shell/uiKit';

interface Props {
  /** As it is stored, whatever that is. */
  value: string;
  onChange: (code: string) => void;
  required?: boolean;
}

export function GenderField({ value, onChange, required = false }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSelect
      required={required}
      label={t('members.gender')}
      placeholder={t('members.selectGender')}
      choices={[
        { id: 'M', name: t('members.male') },
        { id: 'F', name: t('members.female') },
      ]}
      value={value}
      onChange={onChange}
    />
  );
}
