import { useTranslation } from '@/i18n/useTranslation';
import { FormToggle, NoteLine } from '@/shell/uiKit';

import type { QrField } from '../records/form';
import { DynamicFieldsEditor } from './DynamicFieldsEditor';

interface Props {
  subtitle: string;
  toggleLabel: string;
  enabled: boolean;
  onToggle: (enabled: boolean) => void;
  fields: QrField[];
  onChangeFields: (fields: QrField[]) => void;
}

/** What is asked on one side of the scan. Switched off, it keeps its questions. */
export function ScanSection({ subtitle, toggleLabel, enabled, onToggle, fields, onChangeFields }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormToggle label={toggleLabel} hint={subtitle} value={enabled} onValueChange={onToggle} />
      {enabled ? (
        <DynamicFieldsEditor fields={fields} onChange={onChangeFields} />
      ) : (
        <NoteLine>{t('qrcodes.enableSectionHint')}</NoteLine>
      )}
    </>
  );
}
