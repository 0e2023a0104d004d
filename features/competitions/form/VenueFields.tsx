/*
 * Renders the questions about the place, led by the answers that questionsFor has worked out in
 * asks. A type without a venue gets at most a country; otherwise the scope comes first, followed
 * by the fields for the club or for elsewhere. Edits go up through change, which alters the scope
 * in the form and with it the fields shown here.
 */
import { namedCountries } from '@/core/countries/countryNames';
import { REGION_NAMES } from '@/core/countries/regionNames';
import { useTranslation } from '@/i18n/useTranslation';
import { FormHint, FormSection, FormTextInput, optionLabels, PinField, SearchSelect } from '@/shell/uiKit';

import { ChoiceCards } from './ChoiceCards';
import { ClubVenueFields } from './ClubVenueFields';
import type { PartProps } from './part';

/**
 * The values end up in the form and also complete the translation keys, so they can't be renamed
 * on their own. The const assertion keeps them literal instead of widening them to string.
 */
const SCOPES = [
  { value: 'Internal', icon: 'stadium' },
  { value: 'External', icon: 'travel_explore' },
] as const;

/** Where it takes place: on the club's courts, elsewhere, or only in a country. */
export function VenueFields(part: PartProps) {
  const { t } = useTranslation();
  const { fields, change, asks } = part;
  // Without a venue the country is the only question left, and where that isn't asked either the
  // whole section is gone.
  if (!asks.venue) {
    return asks.country ? (
      <>
        <FormSection icon="public" title={t('competitions.form.country')} />
        <CountryField {...part} />
        <FormHint>{t('competitions.form.countryMedalsHint')}</FormHint>
      </>
    ) : null;
  }
  // The scope is a choice only where the type leaves it open. Otherwise a hint names the fixed
  // place, and an empty place, as with a stored competition whose scope isn't known, shows neither
  // cards nor hint.
  return (
    <>
      <FormSection icon="place" title={t('competitions.form.venue')} />
      {asks.scope ? (
        <ChoiceCards
          options={SCOPES.map(({ value, icon }) => ({
            value,
            icon,
            label: t(`competitions.scope.${value}`),
            subtitle: t(`competitions.scopeHint.${value}`),
          }))}
          value={fields.scope || null}
          onChange={(scope) => change({ scope })}
        />
      ) : (
        asks.place && (
          <FormHint>
            {t('competitions.form.scopeFixed', { scope: t(`competitions.scope.${asks.place}`) })}
          </FormHint>
        )
      )}
      {asks.inClub && <ClubVenueFields {...part} />}
      {asks.away && (
        <>
          <FormTextInput
            label={t('competitions.form.location')}
            placeholder={t('competitions.form.locationPlaceholder')}
            autoCapitalize="words"
            value={fields.location}
            onChangeText={(location) => change({ location })}
          />
          {asks.country && <CountryField {...part} />}
          <PinField
            label={t('competitions.form.locationMapLabel')}
            placeholder={t('competitions.form.locationMapPlaceholder')}
            hint={t('competitions.form.locationMapHint')}
            openLabel={t('competitions.form.locationMapA11y')}
            clearLabel={t('competitions.form.clearLocationMapA11y')}
            mapTitle={t('competitions.form.locationMapLabel')}
            pin={fields.pin}
            onChange={(pin) => change({ pin })}
          />
        </>
      )}
    </>
  );
}

/**
 * Used in two spots, without a venue and elsewhere, which exclude each other, so it shows at most
 * once.
 */
function CountryField({ fields, change }: PartProps) {
  const { t } = useTranslation();
  // The first element of each region entry goes in as both id and name; the key of the entry is
  // dropped.
  const countries = namedCountries(Object.values(REGION_NAMES).map(([name]) => ({ id: name, name })));
  // The select works with labels while the form keeps ids. A stored country without a label is
  // shown as it stands, and a label without a record sets the country back to empty text.
  const { labels, labelOf, recordOf } = optionLabels(countries, (country) => country);
  return (
    <SearchSelect
      label={t('competitions.form.country')}
      placeholder={t('competitions.form.countryPlaceholder')}
      options={labels}
      value={fields.country && (labelOf(fields.country) ?? fields.country)}
      onChange={(label) => change({ country: recordOf(label)?.id ?? '' })}
    />
  );
}
