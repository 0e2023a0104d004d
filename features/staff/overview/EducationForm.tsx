import { recordIn } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { FormTextInput } from '@/shell/uiKit';

import { getStoredProfile } from '../calls';
import { useSaveEducation } from '../hooks';
import { EditorPanel } from '../parts/EditorPanel';
import type { Education, Owner } from '../records';

interface Props {
  owner: Owner;
  /** Absent for a new entry. */
  id?: string;
  onClose: () => void;
}

const EMPTY = { degree: '', university: '', year: '' };

export function EducationForm({ owner, id, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <EditorPanel
      empty={EMPTY}
      read={
        id === undefined
          ? 'new'
          : async () => entriesOf(recordIn((await getStoredProfile(owner)).education, id))
      }
      write={useSaveEducation(owner)}
      inputOf={({ degree, university, year }) => {
        const input = { degree: degree.trim(), university: university.trim(), year: Number(year) };
        return input.degree && input.university && year ? { id, input } : undefined;
      }}
      onClose={onClose}
    >
      {({ degree, university, year }, change) => (
        <>
          <FormTextInput
            autoFocus
            label={t('members.profile.degree')}
            value={degree}
            onChangeText={(text) => change({ degree: text })}
          />
          <FormTextInput
            label={t('members.profile.university')}
            value={university}
            onChangeText={(text) => change({ university: text })}
          />
          <FormTextInput
            label={t('members.profile.year')}
            keyboardType="number-pad"
            maxLength={4}
            value={year}
            onChangeText={(text) => change({ year: text })}
          />
        </>
      )}
    </EditorPanel>
  );
}

const entriesOf = ({ degree, university, year }: Education) => ({
  degree,
  university,
  year: year ? String(year) : '',
});
