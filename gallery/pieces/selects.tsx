/*
 * Draws the select controls with data built in this module, so their filled, empty, loading,
 * failed and disabled looks show up without a request. A list of 5000 made-up members is turned
 * once, at load, into `members`, which the multi-select and the people pickers share for options
 * and for going between ids and labels. Controls that can be changed keep their choice in the
 * component around them, while the others get a fixed value and a handler that does nothing.
 * `pieces` at the end hands the four groups to the gallery.
 */
import { useState } from 'react';

import { ApiError } from '@/core/server/api';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect } from '@/ui/form/select/ChoiceSelect';
import { FormMultiSelect } from '@/ui/form/select/FormMultiSelect';
import { FormSelect } from '@/ui/form/select/FormSelect';
import { useMatches } from '@/ui/form/select/matches';
import { MultiSelectSearch } from '@/ui/form/select/MultiSelectSearch';
import { optionLabels } from '@/ui/form/select/optionLabels';
import { SearchPicker } from '@/ui/form/select/SearchPicker';
import { SearchSelect } from '@/ui/form/select/SearchSelect';
import { StepperSelect } from '@/ui/form/select/StepperSelect';
import { Card } from '@/ui/surface/Card';

import type { GalleryPiece } from '../registry';

/**
 * The first ten entries take part in member names, because `MEMBERS` picks with `index % 10`.
 */
const FIRST = [
  'Ahmed',
  'Mona',
  'Omar',
  'Salma',
  'Youssef',
  'Layla',
  'Karim',
  'Nour',
  'Tarek',
  'Hana',
  'أحمد',
  'منى',
];
/**
 * Used twice per member: the first seven entries give the middle name, and all eleven take turns
 * as the last name. These lengths are tied to the numbers in `MEMBERS`, so change both together.
 */
const LAST = [
  'Adel',
  'Hassan',
  'Fathy',
  'Gamal',
  'Saleh',
  'Ibrahim',
  'Nabil',
  'Zaki',
  'حسن',
  'فتحي',
  'Mansour',
];
/**
 * Indexed by blocks of 770 members. The highest index, 4999, gives 6, the last entry here; with
 * more than 5390 members the squad would come out undefined.
 */
const SQUADS = ['U8', 'U10', 'U12', 'U14', 'U16', 'U18', 'First team'];

/** A large club: among so many people names repeat. */
const MEMBERS = Array.from({ length: 5000 }, (_, index) => ({
  id: index + 1,
  name: [FIRST[index % 10], LAST[index % 7], LAST[Math.floor(index / 70) % 11]].join(' '),
  squad: SQUADS[Math.floor(index / 770)],
}));
/**
 * Names repeat after 770 members (10 × 7 × 11), exactly where the squad changes, so name and squad
 * together stay unique. Index 0 is "Ahmed Adel Adel" in U8 and index 770 the same name in U10. The
 * squad goes in as `detail` to tell such namesakes apart.
 */
const members = optionLabels(MEMBERS, ({ id, name, squad }) => ({ id, name, detail: squad }));

/**
 * Stands in for a query that never finishes, so the loading look stays on screen.
 */
const COMING = { isLoading: true, isError: false };
/**
 * A query that stays failed: `refetch` does nothing, so trying again changes nothing here.
 */
const FAILED = { isLoading: false, isError: true, error: new ApiError('', 0, null), refetch: () => {} };

/**
 * The first two selects hold real state; the rest are frozen in one condition each. Among them are
 * a value that its empty option list doesn't contain, an empty list without a query, and the same
 * list while loading and after a failure.
 */
function SelectStates() {
  const { t } = useTranslation();
  const genders = [t('sports.teamForm.boys'), t('sports.teamForm.girls'), t('sports.teamForm.mixed')];
  const [gender, setGender] = useState<string | null>(null);
  // Kept as a string because the options are the strings "0" to "23"; the number 14 would match
  // none of them.
  const [hour, setHour] = useState('14');
  return (
    <Card>
      <FormSelect
        label={t('sports.teamForm.gender')}
        placeholder={t('sports.teamForm.selectGender')}
        value={gender}
        onChange={setGender}
        options={genders}
      />
      <FormSelect
        label={t('time.hour')}
        value={hour}
        onChange={setHour}
        options={Array.from({ length: 24 }, (_, index) => String(index))}
        required={false}
      />
      <FormSelect
        label={t('sports.sport')}
        value={t('sports.teamForm.mixed')}
        onChange={() => {}}
        options={[]}
        disabled
        hint={t('sports.teamForm.sportLockedHint')}
      />
      <FormSelect label={t('sports.branch')} value={null} onChange={() => {}} options={[]} />
      <FormSelect label={t('sports.branch')} value={null} onChange={() => {}} options={[]} query={COMING} />
      <FormSelect label={t('sports.branch')} value={null} onChange={() => {}} options={[]} query={FAILED} />
      <ChoiceSelect label={t('sports.sport')} value="7" onChange={() => {}} choices={[]} query={FAILED} />
      <FormSelect
        label={t('common.status')}
        value={t('sports.teamForm.addSubtitle')}
        onChange={() => {}}
        options={[t('sports.teamForm.addSubtitle'), t('common.active')]}
      />
    </Card>
  );
}

/**
 * Values are the option texts in the first two controls and numeric ids in the searchable ones, so
 * their states have different types.
 */
function MultiSelects() {
  const { t } = useTranslation();
  const days = [t('common.active'), t('common.inactive'), t('common.expired'), t('common.optional')];
  const [chosen, setChosen] = useState<string[]>([]);
  // Starts with three of the four options chosen, a partial selection from which select-all still
  // has something to add.
  const [some, setSome] = useState(days.slice(0, 3));
  // Ids are one higher than the index in `MEMBERS`, so 2 and 3 are Mona Hassan Adel and Omar Fathy
  // Adel, both in U8.
  const [ids, setIds] = useState<number[]>([2, 3]);
  return (
    <Card>
      <FormMultiSelect label={t('common.status')} values={chosen} onChange={setChosen} options={days} />
      <FormMultiSelect
        label={t('common.filter')}
        values={some}
        onChange={setSome}
        options={days}
        searchable
        selectAll
        required
      />
      <MultiSelectSearch
        label={t('sports.kpis')}
        placeholder={t('sports.teamForm.selectKpis')}
        options={members.options}
        values={ids}
        onChange={setIds}
      />
      <MultiSelectSearch
        label={t('sports.kpis')}
        placeholder={t('sports.teamForm.selectKpis')}
        options={[]}
        values={[]}
        onChange={() => {}}
        query={COMING}
      />
      <MultiSelectSearch
        label={t('sports.kpis')}
        placeholder={t('sports.teamForm.selectKpis')}
        options={[]}
        values={[]}
        onChange={() => {}}
        disabled
        disabledHint={t('sports.teamForm.selectSportFirst')}
      />
    </Card>
  );
}

function PeopleSelects() {
  const { t } = useTranslation();
  // `SearchSelect` speaks in labels while the state keeps an id. `labelOf` turns the id into the
  // shown label, and `recordOf` turns a picked label back into its record; a label without a
  // record leaves the id undefined and the field empty.
  const [id, setId] = useState<number | undefined>(1);
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  const [coach, setCoach] = useState<number | null>(null);
  // Runs on every render, even with a blank search, since a hook can't be called conditionally.
  // The blank case is handled below, where `results` becomes an empty list instead of `found`.
  const found = useMatches(members.options, search, ({ name }) => name);
  return (
    <Card>
      <SearchSelect
        label={t('coachEvaluations.form.coach')}
        options={members.labels}
        value={members.labelOf(id) ?? ''}
        onChange={(label) => setId(members.recordOf(label)?.id)}
      />
      <SearchPicker
        label={t('coachEvaluations.form.coach')}
        placeholder={t('coachEvaluations.form.coachPlaceholder')}
        valueName={members.labelOf(coach) ?? ''}
        search={search}
        onSearchChange={setSearch}
        open={open}
        onOpenChange={setOpen}
        selectedId={coach}
        results={search.trim() ? found : []}
        onPick={(option) => setCoach(option.id)}
      />
    </Card>
  );
}

function Steppers() {
  const { t } = useTranslation();
  // Keys count from 0 and labels from 1, so the starting key "3" shows "2026 · 4".
  const weeks = Array.from({ length: 60 }, (_, index) => ({
    key: String(index),
    label: `2026 · ${index + 1}`,
  }));
  const [week, setWeek] = useState('3');
  return (
    <Card style={{ gap: 13 }}>
      <StepperSelect options={weeks} value={week} onChange={setWeek} noun={t('common.date')} />
      <StepperSelect options={[]} value="" onChange={() => {}} />
    </Card>
  );
}

/**
 * Each `render` makes an element instead of calling the component as a function, so that its hooks
 * belong to a component of their own.
 */
export const pieces: GalleryPiece[] = [
  { name: 'FormSelect', render: () => <SelectStates /> },
  { name: 'Multi-selects', render: () => <MultiSelects /> },
  { name: 'Choosing people', render: () => <PeopleSelects /> },
  { name: 'StepperSelect', render: () => <Steppers /> },
];
