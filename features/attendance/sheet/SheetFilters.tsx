import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { monthKey } from '@/core/dates/months';
import type { SheetFormat } from '@/data/attendance/exportSheet';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterCard, FormHint, FormSelect, MonthFields, Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { TeamFields } from '../parts/TeamFields';
import { formatNames, SHEET_FORMATS } from './formats';
import type { SheetChoice } from './useSheetChoice';

interface Props {
  sheet: SheetChoice;
  format: SheetFormat | undefined;
  onFormat: (format: SheetFormat) => void;
  open: boolean;
  onOpen: (open: boolean) => void;
  beside: ReactNode;
}

export function SheetFilters({ sheet, format, onFormat, open, onOpen, beside }: Props) {
  const { t } = useTranslation();
  const { choice, change, team, perSession, sessions, session } = sheet;
  const formats = formatNames(t);
  const hours = [...new Set(sessions.data?.map(({ label }) => label))];
  const none = sessions.data && hours.length === 0 ? t('attendanceTabs.noSessionsThisMonth') : undefined;
  // Short, so that the export stays in view beside it.
  const month = `${t(`dashboard.month.${monthKey(choice.month)}`)} ${choice.year}`;
  return (
    <FilterCard
      title={team.data ? inOneLine([team.data.name, month]) : t('attendanceTabs.filters')}
      toggleA11yLabel={t('attendanceTabs.filters')}
      open={open}
      onToggle={onOpen}
      beside={beside}
    >
      <FormHint>{t(perSession ? 'attendanceTabs.perSessionHint' : 'attendanceTabs.sheetHint')}</FormHint>
      <TeamFields
        value={choice}
        teamName={team.data?.name}
        onChange={(changes) => {
          change(changes);
          // The sheet is there: it gets the room.
          if (changes.teamId) onOpen(false);
        }}
      />
      {team.data && (
        <Pill
          icon={perSession ? 'schedule' : 'calendar_month'}
          label={t(perSession ? 'attendanceTabs.perSession' : 'attendanceTabs.perDay')}
          background={colors.tintBlue}
          color={colors.blueDeep}
          style={styles.unit}
        />
      )}
      <MonthFields value={choice} onChange={change} />
      {perSession && (
        <FormSelect
          label={t('attendanceTabs.session')}
          required={false}
          placeholder={sessions.isLoading ? t('attendanceTabs.loadingSessions') : none}
          options={hours}
          query={sessions}
          value={session?.label ?? null}
          onChange={(label) => change({ session: label })}
        />
      )}
      <FormSelect
        label={t('attendanceTabs.exportFormat')}
        required={false}
        placeholder={t('attendanceTabs.format')}
        options={Object.values(formats)}
        value={format ? formats[format] : null}
        onChange={(label) => {
          const picked = SHEET_FORMATS.find((one) => formats[one] === label);
          if (picked) onFormat(picked);
        }}
      />
    </FilterCard>
  );
}

const styles = StyleSheet.create({
  unit: { marginTop: 8 },
});
