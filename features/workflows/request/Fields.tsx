import { dayOf } from '@/data/shared/readers';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  DateField,
  FieldLabel,
  FormChoice,
  FormTextInput,
  LockedField,
  MultiSelectSearch,
  optionLabels,
  RowName,
  useNameInRow,
} from '@/shell/uiKit';

import { givenIn } from '../records/answers';
import { chosenIn } from '../records/fields';
import type { FieldValue, FieldValues, WorkflowField } from '../records/fields';
import { Section } from './Section';

interface Props {
  fields: readonly WorkflowField[];
  values: FieldValues;
  onChange: (values: FieldValues) => void;
}

/** Whatever a template asks. */
export const Fields = ({ fields, values, onChange }: Props) =>
  fields.map((field) => (
    <FieldInput
      key={field.id}
      field={field}
      value={values[field.id]}
      onChange={(value) => onChange({ ...values, [field.id]: value })}
    />
  ));

interface FieldProps {
  field: WorkflowField;
  value: FieldValue | undefined;
  onChange: (value: FieldValue) => void;
}

function FieldInput({ field, value, onChange }: FieldProps) {
  const { t } = useTranslation();
  const { label, apiType, type, required, options, section } = field;
  const name = useNameInRow(label);
  if (section) {
    return (
      <Section field={field} section={section} value={value} onChange={onChange}>
        {(values, change) => <Fields fields={section.fields} values={values} onChange={change} />}
      </Section>
    );
  }

  const answer = givenIn(field, value);
  const text = typeof answer === 'string' ? answer : '';
  const select = { label, required, placeholder: t('workflows.selectValue', { label: label.toLowerCase() }) };
  switch (type) {
    case 'boolean':
      return (
        <>
          <FieldLabel required={required}>{label}</FieldLabel>
          <RowName value={name}>
            <FormChoice
              options={[
                { value: 'yes', label: t('common.yes') },
                { value: 'no', label: t('common.no') },
              ]}
              value={answer === undefined ? null : answer ? 'yes' : 'no'}
              onChange={(chosen) => onChange(chosen === 'yes')}
            />
          </RowName>
        </>
      );
    case 'single_choice':
      return (
        <ChoiceSelect
          long
          {...select}
          choices={required ? options : [{ id: '', name: t('common.none') }, ...options]}
          value={chosenIn(answer)[0] ?? ''}
          onChange={(id) => onChange(id === '' ? [] : [id])}
        />
      );
    case 'multi_selection':
    case 'players_list':
    case 'teams_list':
      return (
        <MultiSelectSearch
          {...select}
          options={optionLabels(options, (option) => option).options}
          values={chosenIn(answer)}
          onChange={onChange}
        />
      );
    case 'file':
      return <LockedField icon="description" label={label} value={t('workflows.fileNotSupported')} />;
    case 'date':
      return <DateField label={label} required={required} value={dayOf(text)} onChange={onChange} />;
    default:
      return (
        <FormTextInput
          label={label}
          required={required}
          placeholder={t('workflows.enterValue', { label: label.toLowerCase() })}
          multiline={apiType.toLowerCase() === 'textarea'}
          keyboardType={type === 'number' ? 'numbers-and-punctuation' : undefined}
          value={text}
          onChangeText={onChange}
        />
      );
  }
}
