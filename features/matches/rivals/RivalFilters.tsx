/*
 * Lets the user narrow the rivals by sport, kind and status. It keeps no choice of its own: each
 * pick goes to onChange as a whole new RivalChoice, and the parent passes it back as value.
 * Clearing returns to ACTIVE_RIVALS, not to an empty choice.
 */
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldPair, FilterCard, NoteLine } from '@/shell/uiKit';

import { ALL } from '../filter';
import { ACTIVE_RIVALS, countFilters } from './filter';
import type { RivalChoice } from './filter';

interface Props {
  value: RivalChoice;
  onChange: (value: RivalChoice) => void;
}

export function RivalFilters(props: Props) {
  const { t } = useTranslation();
  return (
    <FilterCard
      title={t('matches.filters')}
      count={countFilters(props.value)}
      onClear={() => props.onChange(ACTIVE_RIVALS)}
    >
      <Fields {...props} />
    </FilterCard>
  );
}

/** The sports are read when the panel is opened. */
function Fields({ value, onChange }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  // Builds the props that the three selects share, with the entry for no limit put first.
  const field = (
    name: keyof RivalChoice,
    all: string,
    choices: readonly { id: string; name: string; detail?: string }[],
  ) => ({
    placeholder: all,
    required: false,
    choices: [{ id: ALL, name: all }, ...choices],
    value: value[name],
    // No limit is ALL in the list but an empty text in the choice. Picking "retired" for status
    // gives status "retired" and keeps the other two; picking ALL gives status "", which also
    // brings up the hint on mixed statuses.
    onChange: (id: string) => onChange({ ...value, [name]: id === ALL ? '' : id }),
  });
  return (
    <>
      <ChoiceSelect
        label={t('rivals.sport')}
        query={sports}
        {...field('sport_id', t('matches.allSports'), (sports.data ?? []).map(sportChoice))}
      />
      <FieldPair>
        <ChoiceSelect
          label={t('rivals.kind')}
          {...field('kind', t('rivals.allKinds'), [
            { id: 'Team', name: t('rivals.kindTeam') },
            { id: 'Individual', name: t('rivals.kindIndividual') },
          ])}
        />
        <ChoiceSelect
          label={t('rivals.status')}
          {...field('status', t('rivals.allStatuses'), [
            { id: 'active', name: t('rivals.statusActive') },
            { id: 'retired', name: t('rivals.statusRetired') },
          ])}
        />
      </FieldPair>
      {value.status === '' && <NoteLine>{t('rivals.mixedStatusHint')}</NoteLine>}
    </>
  );
}
