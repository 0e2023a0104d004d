import { useCoachesBySport, usePlayersBySport } from '@/data/lookups/hooks';
import type { UserLookup } from '@/data/lookups/records';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormTextInput, FormCheckbox, MultiSelectSearch, optionLabels } from '@/shell/uiKit';

import type { QrCodeForm } from '../records/form';
import type { QrCategory } from '../records/tap';

interface Props {
  values: QrCodeForm;
  change: (changes: Partial<QrCodeForm>) => void;
  categories: readonly QrCategory[];
}

const byPhone = ({ phone, ...person }: UserLookup) => ({ ...person, detail: phone });

/** What the tap is, and for whom. */
export function BasicInfo({ values, change, categories }: Props) {
  const { t } = useTranslation();
  const sports = useSports();
  const [sport = ''] = values.sportIds;
  // Some clubs tell a tap's sport by its name.
  const sportId = sports.data?.find(({ name }) => name === sport)?.id ?? sport;
  const coaches = useCoachesBySport(sportId);
  const players = usePlayersBySport(sportId);
  const ofSport = { disabled: sportId === '', disabledHint: t('qrcodes.selectSportFirst') };
  return (
    <>
      <FormTextInput
        label={t('qrcodes.fieldTitle')}
        placeholder={t('qrcodes.titlePlaceholder')}
        value={values.title}
        onChangeText={(title) => change({ title })}
      />
      <ChoiceSelect
        label={t('qrcodes.fieldCategory')}
        placeholder={t('qrcodes.selectCategory')}
        choices={categories}
        value={values.categoryId}
        unlisted={values.category}
        onChange={(categoryId) => change({ categoryId })}
      />
      <ChoiceSelect
        long
        label={t('qrcodes.fieldSports')}
        placeholder={t('qrcodes.selectSports')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        // Who may scan and be scanned belongs to the sport.
        onChange={(id) => change({ sportIds: [id], allowedUserIds: [], allowedPlayerIds: [] })}
      />
      <MultiSelectSearch
        {...ofSport}
        label={t('qrcodes.allowedUsers')}
        placeholder={t('qrcodes.allowedUsersPlaceholder')}
        options={optionLabels(coaches.data ?? [], byPhone).options}
        query={coaches}
        values={values.allowedUserIds}
        stored={values.allowedUsers}
        onChange={(allowedUserIds) => change({ allowedUserIds })}
      />
      <MultiSelectSearch
        {...ofSport}
        label={t('qrcodes.allowedPlayers')}
        placeholder={t('qrcodes.allowedPlayersPlaceholder')}
        options={optionLabels(players.data ?? [], byPhone).options}
        query={players}
        values={values.allowedPlayerIds}
        stored={values.allowedPlayers}
        onChange={(allowedPlayerIds) => change({ allowedPlayerIds })}
      />
      <FormTextInput
        required={false}
        keyboardType="number-pad"
        label={t('qrcodes.maxPlayersToScan')}
        placeholder={t('qrcodes.maxPlayersPlaceholder')}
        value={values.maxPlayers}
        onChangeText={(maxPlayers) => change({ maxPlayers })}
      />
      <FormCheckbox
        label={t('common.active')}
        value={values.isActive}
        onValueChange={(isActive) => change({ isActive })}
      />
      <FormCheckbox
        label={t('qrcodes.disableMultipleScans')}
        value={values.disableMultipleScans}
        onValueChange={(disableMultipleScans) => change({ disableMultipleScans })}
      />
    </>
  );
}
