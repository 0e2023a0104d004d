import type { useCourtsLookup } from '@/data/courts/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormTextInput, MultiSelectSearch, optionLabels } from '@/shell/uiKit';

import { LOCATION_TYPES } from '../records/newEvent';
import { venueWord } from '../venueWord';
import type { EventEntries } from './entries';

interface Props {
  entries: EventEntries;
  change: (changes: Partial<EventEntries>) => void;
  courts: ReturnType<typeof useCourtsLookup>;
}

/** Where an event takes place: on the club's own courts, or somewhere else. */
export function PlaceFields({ entries, change, courts }: Props) {
  const { t } = useTranslation();
  const { locationType, courtIds, location } = entries;
  return (
    <>
      <ChoiceSelect
        label={t('planner.locationType')}
        placeholder={t('planner.selectLocationType')}
        choices={LOCATION_TYPES.map((id) => ({ id, name: venueWord(id, t) }))}
        value={locationType}
        onChange={(type) => change({ locationType: type, courtIds: [], location: '' })}
      />
      {locationType === 'Internal' && (
        <MultiSelectSearch
          required
          label={t('planner.courts')}
          placeholder={t('planner.selectCourts')}
          options={optionLabels(courts.data ?? [], (court) => court).options}
          query={courts}
          values={courtIds}
          onChange={(ids) => change({ courtIds: ids })}
        />
      )}
      {locationType === 'External' && (
        <FormTextInput
          label={t('planner.location')}
          placeholder={t('planner.locationPlaceholder')}
          autoCapitalize="words"
          value={location}
          onChangeText={(text) => change({ location: text })}
        />
      )}
    </>
  );
}
