import { recordIn } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { changesIn, FormTextInput, isGiven } from '@/shell/uiKit';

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

interface Entries {
  /** The entry that is edited. */
  before?: Education;
  degree: string;
  university: string;
  year: string;
}

const EMPTY: Entries = { degree: '', university: '', year: '' };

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
      inputOf={(form) =>
        isGiven(form, 'degree', 'university', 'year')
          ? { before: form.values.before, input: changesIn(inputOf(form.start), inputOf(form.values), []) }
          : undefined
      }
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

const entriesOf = (before: Education): Entries => ({
  before,
  degree: before.degree,
  university: before.university,
  year: before.year ? String(before.year) : '',
});

const inputOf = ({ degree, university, year }: Entries) => ({
  degree: degree.trim(),
  university: university.trim(),
  // None yet isn't the year 0.
  year: year ? Number(year) : undefined,
});
