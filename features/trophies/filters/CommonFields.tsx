import { DATA_START_ISO } from '@/core/dates/dateValues';
import { MEDAL_TYPES } from '@/core/words/medals';
import { useSports } from '@/data/sports/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { DateField, FieldPair, RecordsSelect, toggled } from '@/shell/uiKit';

import { medalLabel } from '../medals';
import { MedalBadge } from '../parts/MedalBadge';
import { ChipPicker } from './ChipPicker';
import type { TrophyFilterValues } from './values';

export interface FieldsProps {
  filters: TrophyFilterValues;
  /** Gets the whole next record. */
  onChange: (filters: TrophyFilterValues) => void;
}

export function SportField({ filters, onChange }: FieldsProps) {
  const { t } = useTranslation();
  const sports = useSports();
  return (
    <RecordsSelect
      label={t('trophyTrail.filters.sports')}
      placeholder={t('trophyTrail.filters.allSports')}
      records={sports.data ?? []}
      detailOf={({ branch }) => branch}
      query={sports}
      chosen={filters.sports}
      onChange={(chosen) => onChange({ ...filters, sports: chosen.map(({ id }) => id) })}
    />
  );
}

export function HolderField({ filters, onChange }: FieldsProps) {
  const { t } = useTranslation();
  return (
    <ChipPicker
      label={t('trophyTrail.filters.holder')}
      options={[
        { key: 'individual', icon: 'person', label: t('trophyTrail.filters.holderIndividual') },
        { key: 'team', icon: 'groups', label: t('trophyTrail.filters.holderTeam') },
      ]}
      isChosen={(key) => key === filters.holder}
      onPress={(key) => onChange({ ...filters, holder: key === filters.holder ? null : key })}
    />
  );
}

export function MedalPicker({ filters, onChange }: FieldsProps) {
  const { t } = useTranslation();
  return (
    <ChipPicker
      label={t('trophyTrail.filters.medals')}
      options={MEDAL_TYPES.map((medal) => ({
        key: medal,
        label: medalLabel(medal, t),
        mark: <MedalBadge medal={medal} size={22} />,
      }))}
      isChosen={(medal) => filters.medals.includes(medal)}
      onPress={(medal) => onChange({ ...filters, medals: toggled(filters.medals, medal) })}
    />
  );
}

export function DateFields({ filters, onChange }: FieldsProps) {
  const { t } = useTranslation();
  const { fromDate, toDate } = filters;
  return (
    <FieldPair>
      <DateField
        compact
        required={false}
        label={t('trophyTrail.filters.from')}
        value={fromDate}
        minDate={DATA_START_ISO}
        maxDate={toDate || undefined}
        onChange={(date) => onChange({ ...filters, fromDate: date })}
      />
      <DateField
        compact
        required={false}
        label={t('trophyTrail.filters.to')}
        value={toDate}
        minDate={fromDate || DATA_START_ISO}
        onChange={(date) => onChange({ ...filters, toDate: date })}
      />
    </FieldPair>
  );
}
