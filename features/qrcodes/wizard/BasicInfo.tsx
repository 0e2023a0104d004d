import { useCoachesBySport, usePlayersBySport } from '@/data/lookups/hooks';
import { useSports } from '@/data/sports/hooks';
import { sportChoice } from '@/data/sports/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormTextInput, FormCheckbox, RecordsSelect, withUnlisted } from '@/shell/uiKit';

import type { QrCodeForm } from '../records/form';
import type { QrCategory } from '../records/tap';

interface Props {
  values: QrCodeForm;
  change: (changes: Partial<QrCodeForm>) => void;
  categories: readonly QrCategory[];
}

/** What the tap is, and for whom. */
export function BasicInfo({ values, change, categories }: Props) {
  const { t } = useTranslation();
  const [sportId = ''] = values.sportIds;
  const sports = useSports();
  const coaches = useCoachesBySport(sportId);
  const players = usePlayersBySport(sportId);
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
        onChange={(categoryId) => change({ categoryId })}
      />
      <ChoiceSelect
        label={t('qrcodes.fieldSports')}
        placeholder={t('qrcodes.selectSports')}
        choices={(sports.data ?? []).map(sportChoice)}
        query={sports}
        value={sportId}
        // Who may scan and be scanned belongs to the sport.
        onChange={(id) => change({ sportIds: [id], allowedUserIds: [], allowedPlayerIds: [] })}
      />
      <RecordsSelect
        long
        required={false}
        disabled={sportId === ''}
        label={t('qrcodes.allowedUsers')}
        placeholder={t(sportId === '' ? 'qrcodes.selectSportFirst' : 'qrcodes.allowedUsersPlaceholder')}
        records={coaches.data ?? []}
        detailOf={({ phone = '' }) => phone}
        query={coaches}
        chosen={values.allowedUserIds}
        onChange={(chosen) =>
          change({ allowedUserIds: withUnlisted(chosen, coaches.data ?? [], values.allowedUserIds) })
        }
      />
      <RecordsSelect
        long
        required={false}
        disabled={sportId === ''}
        label={t('qrcodes.allowedPlayers')}
        placeholder={t(sportId === '' ? 'qrcodes.selectSportFirst' : 'qrcodes.allowedPlayersPlaceholder')}
        records={players.data ?? []}
        detailOf={({ phone = '' }) => phone}
        query={players}
        chosen={values.allowedPlayerIds}
        onChange={(chosen) =>
          change({ allowedPlayerIds: withUnlisted(chosen, players.data ?? [], values.allowedPlayerIds) })
        }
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
