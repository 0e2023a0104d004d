import { View } from 'react-native';

import { isoWeekday } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { WEEKDAY_KEYS } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { FieldLabel, Pill, toneColors } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

interface Props {
  /** Of the session that is chosen. */
  date: IsoDate;
  today: IsoDate;
}

/** Says when it isn't today's: a date alone looks like any other to somebody in a hurry. */
export function SessionCaption({ date, today }: Props) {
  const { t } = useTranslation();
  const isToday = date === today;
  const weekday = WEEKDAY_KEYS[isoWeekday(date) ?? -1];
  return (
    <View style={styles.row}>
      <FieldLabel required={false} flush>
        {t('sports.teamDetail.selectSession')}
      </FieldLabel>
      {weekday && (
        <Pill
          label={isToday ? t('dates.today') : t(`dates.weekdaysShort.${weekday}`)}
          {...toneColors(isToday ? 'positive' : 'warning')}
          style={styles.day}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 26 },
  day: { alignSelf: 'center' },
}));
