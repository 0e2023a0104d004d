import { formatSpan } from '@/core/dates/timeValues';
import { useDayNow } from '@/core/dates/useToday';
import { useAddTeamAttendance } from '@/data/attendance/hooks';
import { refusedDays } from '@/data/attendance/records/sessions';
import { byPerson } from '@/data/shared/options';
import { useTeamPlayers } from '@/data/teams/hooks';
import { typeName } from '@/features/attendance/shared/sessionWords';
import { noticeOf } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  ChoiceSelect,
  FieldPair,
  FormModal,
  FormTimeField,
  MultiSelectSearch,
  optionLabels,
  useApiErrorText,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { TEAM_SESSION_TYPES } from '../../constants';
import type { CalendarTabProps } from '../../tabs';
import { CourtField } from './CourtField';
import { DayPicks } from './DayPicks';
import { useTakenDays } from './useTakenDays';

interface Props extends CalendarTabProps {
  visible: boolean;
  /** The day that is chosen on the calendar. */
  defaultDate: string | null;
  onClose: () => void;
}

const NEW_SESSION = {
  dates: [] as string[],
  startTime: '',
  endTime: '',
  sessionType: TEAM_SESSION_TYPES[0] as string,
  courtId: '',
  /** The whole team until somebody is taken out. */
  playerIds: undefined as string[] | undefined,
};

/** Plans the same session on any number of days. */
export function AddSessionModal({
  visible,
  teamId,
  teamName,
  perDay,
  defaultDate,
  onClose,
  ...place
}: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const start = defaultDate && defaultDate >= today ? [defaultDate] : [];
  const form = useFormValues(visible, { ...NEW_SESSION, dates: start }, 'new');
  const { values: session, change } = form;
  const { dates, startTime, endTime, sessionType, courtId } = session;

  const roster = useTeamPlayers(teamId);
  const team = optionLabels(roster.data ?? [], byPerson).options;
  const playerIds = session.playerIds ?? team.map(({ id }) => id);
  const { taken, isLoading: isChecking } = useTakenDays(teamId, dates, visible && perDay);

  const addTeamAttendance = useAddTeamAttendance();
  const saving = useFormSave(form, t('sports.teamDetail.addSessionError'), onClose, {
    textOf: useApiErrorText(),
    tellsWhenClosed: true,
  });
  const endsTooEarly = startTime !== '' && endTime !== '' && endTime <= startTime;
  const complete = [dates, startTime, endTime, courtId, playerIds].every(({ length }) => length > 0);
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() =>
        saving.send(
          addTeamAttendance,
          { teamId, dates, startTime, endTime, sessionType, courtId, playerIds },
          (result, isHere) => {
            const refused = refusedDays(result);
            const about = [teamName, formatSpan(startTime, endTime)];
            if (refused)
              Alert.alert(t('sports.teamDetail.someDatesSkippedTitle'), noticeOf(isHere, about, refused));
          },
        )
      }
      icon="event"
      title={t('sports.teamDetail.addSession')}
      subtitle={t('sports.teamDetail.addSessionSubtitle')}
      submitLabel={t('sports.teamDetail.addSession')}
      submitAccessibilityLabel={t('sports.teamDetail.a11yAddSession')}
      canSubmit={complete && !endsTooEarly && taken.length === 0 && !isChecking}
    >
      <DayPicks days={dates} onChange={(days) => change({ dates: days })} taken={taken} />
      <FieldPair>
        <FormTimeField
          label={t('sports.teamDetail.startTime')}
          value={startTime}
          onChange={(time) => change({ startTime: time })}
        />
        <FormTimeField
          label={t('sports.teamDetail.endTime')}
          after={startTime}
          value={endTime}
          onChange={(time) => change({ endTime: time })}
          error={endsTooEarly ? t('sports.teamDetail.endBeforeStart') : undefined}
        />
      </FieldPair>
      <ChoiceSelect
        label={t('sports.teamDetail.sessionType')}
        placeholder={t('sports.teamDetail.selectType')}
        choices={TEAM_SESSION_TYPES.map((type) => ({ id: type, name: typeName(type, t) }))}
        value={sessionType}
        onChange={(type) => change({ sessionType: type })}
      />
      <CourtField {...place} value={courtId} onChange={(id) => change({ courtId: id })} />
      <MultiSelectSearch
        required
        label={t('sports.stat.players')}
        placeholder={t('sports.teamDetail.selectPlayers')}
        options={team}
        query={roster}
        values={playerIds}
        onChange={(ids) => change({ playerIds: ids })}
      />
    </FormModal>
  );
}
