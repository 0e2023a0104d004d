import type { useCourtsLookup } from '@/data/courts/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, DateField, FieldPair, FormSection, FormTextInput, FormTimeField } from '@/shell/uiKit';

import { LOCATION_TYPES, MATCH_TYPES } from '../records/match';
import { atPlace, isOnCourt } from './matchFields';
import type { MatchFields } from './matchFields';
import { placeWord, typeWord } from './words';

interface Props {
  fields: MatchFields;
  change: (changes: Partial<MatchFields>) => void;
  courts: ReturnType<typeof useCourtsLookup>;
}

/** When and where a match is played. */
export function FixtureFields({ fields, change, courts }: Props) {
  const { t } = useTranslation();
  const { stored, type, locationType, courtId, venue, date, startTime, endTime } = fields;
  const endsTooEarly = startTime !== '' && endTime !== '' && endTime <= startTime;
  return (
    <>
      <FormSection
        icon="emoji_events"
        title={t('matches.fixtureSection')}
        subtitle={t('matches.fixtureSectionHint')}
      />
      <ChoiceSelect
        label={t('matches.matchType')}
        placeholder={t('matches.selectMatchType')}
        choices={MATCH_TYPES.map((id) => ({ id: id as string, name: typeWord(id, t) }))}
        value={type}
        storedName={typeWord(type, t)}
        onChange={(id) => change({ type: id })}
      />
      <FieldPair>
        <ChoiceSelect
          label={t('matches.locationType')}
          placeholder={t('matches.selectLocationType')}
          choices={LOCATION_TYPES.map((id) => ({ id: id as string, name: placeWord(id, t) }))}
          value={locationType}
          storedName={placeWord(locationType, t)}
          onChange={(id) => change(atPlace(fields, id))}
        />
        {locationType !== '' &&
          (isOnCourt(fields) ? (
            <ChoiceSelect
              label={t('matches.court')}
              placeholder={t('matches.selectCourt')}
              choices={courts.data ?? []}
              query={courts}
              value={courtId}
              storedName={courtId === stored?.courtId ? stored.location : undefined}
              onChange={(id) => change({ courtId: id })}
            />
          ) : (
            <FormTextInput
              label={t('matches.location')}
              placeholder={t('matches.venuePlaceholder')}
              autoCapitalize="words"
              value={venue}
              onChangeText={(text) => change({ venue: text })}
            />
          ))}
      </FieldPair>
      <FieldPair>
        <FormTimeField
          label={t('matches.matchTime')}
          value={startTime}
          onChange={(time) => change({ startTime: time })}
        />
        <FormTimeField
          label={t('matches.matchEndTime')}
          after={startTime}
          value={endTime}
          onChange={(time) => change({ endTime: time })}
          error={endsTooEarly ? t('matches.endBeforeStart') : undefined}
        />
      </FieldPair>
      <DateField label={t('common.date')} value={date} onChange={(day) => change({ date: day })} />
    </>
  );
}
