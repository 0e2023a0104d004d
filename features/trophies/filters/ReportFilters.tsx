import { countryOptions } from '@/core/countries/countryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterCard, FormHint, ListTools, RecordsSelect } from '@/shell/uiKit';

import { ChipPicker } from './ChipPicker';
import { DateFields, HolderField, MedalPicker, SportField } from './CommonFields';
import type { FieldsProps } from './CommonFields';
import { activeFilterCount, EMPTY_TROPHY_FILTERS, hasDates } from './values';

export function ReportFilters(props: FieldsProps) {
  const { t } = useTranslation();
  const { filters, onChange } = props;
  return (
    <ListTools
      search={{
        placeholder: t('trophyTrail.filters.searchReport'),
        value: filters.search,
        onChange: (search) => onChange({ ...filters, search }),
      }}
    >
      <FilterCard
        title={t('trophyTrail.filters.title')}
        clearA11yLabel={t('trophyTrail.filters.reset')}
        count={activeFilterCount(filters)}
        onClear={() => onChange(EMPTY_TROPHY_FILTERS)}
      >
        <Fields {...props} />
      </FilterCard>
    </ListTools>
  );
}

function Fields(props: FieldsProps) {
  const { t } = useTranslation();
  const { filters, onChange } = props;
  const countries = countryOptions();
  const dated = hasDates(filters);
  return (
    <>
      <ChipPicker
        label={t('trophyTrail.filters.period')}
        options={[
          { key: 'all_time', label: t('trophyTrail.filters.allTime') },
          { key: 'last_12_months', label: t('trophyTrail.filters.last12Months') },
        ]}
        isChosen={(key) => !dated && key === filters.timePeriod}
        onPress={(timePeriod) => onChange({ ...filters, timePeriod, fromDate: '', toDate: '' })}
      />
      {dated && <FormHint>{t('trophyTrail.filters.rangeOverridesPeriod')}</FormHint>}
      <DateFields {...props} />
      <RecordsSelect
        label={t('trophyTrail.filters.countries')}
        placeholder={t('trophyTrail.filters.allCountries')}
        records={countries}
        chosen={filters.countries}
        onChange={(chosen) => onChange({ ...filters, countries: chosen.map(({ id }) => id) })}
      />
      <RecordsSelect
        label={t('trophyTrail.filters.nationalities')}
        placeholder={t('trophyTrail.filters.allNationalities')}
        records={countries}
        chosen={filters.nationalities}
        onChange={(chosen) => onChange({ ...filters, nationalities: chosen.map(({ id }) => id) })}
      />
      <SportField {...props} />
      <MedalPicker {...props} />
      <ChipPicker
        label={t('trophyTrail.filters.gender')}
        options={[
          { key: 'M', icon: 'male', label: t('trophyTrail.filters.male') },
          { key: 'F', icon: 'female', label: t('trophyTrail.filters.female') },
        ]}
        isChosen={(key) => key === filters.gender}
        onPress={(key) => onChange({ ...filters, gender: key === filters.gender ? null : key })}
      />
      <HolderField {...props} />
    </>
  );
}
