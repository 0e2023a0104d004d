import { useProfessions } from '@/data/lookups/hooks';
import { idsOf } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import {
  FormPhoneField,
  FormTextArea,
  FormTextInput,
  optionLabels,
  RecordsSelect,
  SearchSelect,
} from '@/shell/uiKit';

import type { ChangeFamily, FamilyEntries } from './family';

interface Props {
  entries: FamilyEntries;
  change: ChangeFamily;
}

/** Fields that members and their families share, in whatever order a form has them. */

export function SportsField({
  entries: { sportIds },
  change,
  stored,
}: Props & { stored?: readonly NamedOption[] }) {
  const { t } = useTranslation();
  const sports = useSports();
  return (
    <RecordsSelect
      label={t('members.sports')}
      placeholder={t('members.selectSports')}
      records={sports.data ?? []}
      query={sports}
      detailOf={({ branch }) => branch}
      chosen={sportIds}
      stored={stored}
      onChange={(chosen) => change({ sportIds: idsOf(chosen) })}
    />
  );
}

export function ProfessionField({ entries, change, stored = '' }: Props & { stored?: string }) {
  const { t } = useTranslation();
  const professions = useProfessions();
  const { labels, labelOf, recordOf } = optionLabels(professions.data ?? [], (profession) => profession);
  return (
    <SearchSelect
      required={false}
      label={t('members.profession')}
      placeholder={t('members.selectProfession')}
      options={labels}
      query={professions}
      value={labelOf(Number(entries.professionId)) ?? stored}
      onChange={(label) => change({ professionId: String(recordOf(label)?.id ?? '') })}
    />
  );
}

export function NationalIdField({ entries, change }: Props) {
  const { t } = useTranslation();
  return (
    <FormTextInput
      required={false}
      label={t('members.nationalId')}
      placeholder={t('members.enterNationalId')}
      value={entries.nationalId}
      onChangeText={(nationalId) => change({ nationalId })}
    />
  );
}

export function PhoneField({ entries, change }: Props) {
  return (
    <FormPhoneField
      required={false}
      dialCode={entries.dialCode}
      onDialCodeChange={(dialCode) => change({ dialCode })}
      value={entries.number}
      onChangeText={(number) => change({ number })}
    />
  );
}

export function AddressField({ entries, change }: Props) {
  const { t } = useTranslation();
  return (
    <FormTextArea
      required={false}
      label={t('members.address')}
      placeholder={t('members.enterAddress')}
      value={entries.address}
      onChangeText={(address) => change({ address })}
    />
  );
}
