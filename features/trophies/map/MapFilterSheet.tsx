import { countryName } from '@/core/countries/countryNames';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, Button, ChoiceSelect, SearchBar, SectionHead } from '@/shell/uiKit';
import type { QueryState } from '@/shell/uiKit';

import { DateFields, HolderField, MedalPicker, SportField } from '../filters/CommonFields';
import type { FieldsProps } from '../filters/CommonFields';
import type { CountryGroup } from './places';
import { SheetScroller } from './SheetScroller';

interface Props extends FieldsProps {
  visible: boolean;
  onClose: () => void;
  countries: readonly CountryGroup[];
  /** Where the countries come from. */
  query: QueryState;
  country: string | null;
  onChooseCountry: (name: string) => void;
  /** How many filters are set. */
  count: number;
  onReset: () => void;
}

/** Every choice counts at once, and shows on the map behind. */
export function MapFilterSheet({ visible, onClose, count, onReset, ...fields }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet visible={visible} onClose={onClose} label={t('trophyTrail.filters.title')}>
      <SectionHead icon="tune" title={t('trophyTrail.filters.title')} count={count || undefined}>
        {count > 0 && (
          <Button
            pill
            look="danger"
            icon="restart_alt"
            label={t('trophyTrail.filters.reset')}
            onPress={onReset}
          />
        )}
      </SectionHead>
      <SheetScroller>
        <Fields {...fields} />
      </SheetScroller>
    </BottomSheet>
  );
}

type MapFields = Omit<Props, 'visible' | 'onClose' | 'count' | 'onReset'>;

function Fields({ query, countries, country, onChooseCountry, ...props }: MapFields) {
  const { t } = useTranslation();
  const { filters, onChange } = props;
  return (
    <>
      <SearchBar
        placeholder={t('trophyTrail.filters.searchMap')}
        value={filters.search}
        onChangeText={(search) => onChange({ ...filters, search })}
      />
      <ChoiceSelect
        required={false}
        label={t('trophyTrail.filters.countriesMap')}
        placeholder={t('trophyTrail.filters.countriesMap')}
        choices={countries.map(({ name, count }) => ({
          id: name,
          name: `${countryName(name)} (${count})`,
        }))}
        query={query}
        value={country ?? ''}
        onChange={onChooseCountry}
      />
      <SportField {...props} />
      <HolderField {...props} />
      <MedalPicker {...props} />
      <DateFields {...props} />
    </>
  );
}
