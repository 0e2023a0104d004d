import { StyleSheet } from 'react-native';

import type { SheetFormat } from '@/data/attendance/exportSheet';
import { useTranslation } from '@/i18n/useTranslation';
import { FilterPanel, FormHint, FormSelect, MonthFields, Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { TeamFields } from '../parts/TeamFields';
import { formatNames, SHEET_FORMATS } from './formats';
import type { SheetChoice } from './useSheetChoice';

interface Props {
  sheet: SheetChoice;
  format: SheetFormat | undefined;
  onFormat: (format: SheetFormat) => void;
}

export function SheetFilters({ sheet, format, onFormat }: Props) {
  const { t } = useTranslation();
  const { choice, change, team, perSession, sessions, session } = sheet;
  const { month, year } = choice;
  const formats = formatNames(t);
  const hours = [...new Set(sessions.data?.map(({ label }) => label))];
  const none = sessions.data && hours.length === 0 ? t('attendanceTabs.noSessionsThisMonth') : undefined;
  return (
    <FilterPanel
      title={t('attendanceTabs.filters')}
      hint={t(perSession ? 'attendanceTabs.perSessionHint' : 'attendanceTabs.sheetHint')}
    >
      {none && <FormHint>{t('attendanceTabs.wholeDay')}</FormHint>}
      <TeamFields value={choice} teamName={team.data?.name} onChange={change} />
      {team.data && (
        <Pill
          icon={perSession ? 'schedule' : 'calendar_month'}
          label={t(perSession ? 'attendanceTabs.perSession' : 'attendanceTabs.perDay')}
          background={colors.tintBlue}
          color={colors.blueDeep}
          style={styles.unit}
        />
      )}
      <MonthFields value={{ month, year }} onChange={change} />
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
    </FilterPanel>
  );
}

const styles = StyleSheet.create({
  unit: { marginTop: -6 },
});
