import { View } from 'react-native';

import type { IsoDate } from '@/core/dates/dateValues';
import type { TeamSession } from '@/data/attendance/records/sessions';
import { dayWords, hoursOf, typeName } from '@/features/attendance/shared/sessionWords';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, Icon, Pill, PressableRow, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  session: TeamSession;
  today: IsoDate;
  onOpen: (session: TeamSession) => void;
}

export function SessionCard({ session, today, onOpen }: Props) {
  const { t } = useTranslation();
  const { date, type } = session;
  const { weekday, day, month } = dayWords(date, t);
  const past = date !== '' && date < today;
  const dimmed = past ? colors.inkSoft : undefined;
  return (
    <Card padding={0}>
      <PressableRow
        onPress={() => onOpen(session)}
        a11yLabel={t('sports.teamDetail.a11yViewSession', { date: longDate(date) })}
        style={styles.row}
      >
        <View style={[styles.date, past && styles.past]}>
          <Text
            align="center"
            size="micro"
            weight="bold"
            color={dimmed ?? colors.onBrandMuted}
            numberOfLines={1}
          >
            {weekday.toUpperCase()}
          </Text>
          <Text
            align="center"
            size="heading"
            weight="extrabold"
            color={dimmed ?? colors.onBrand}
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {day}
          </Text>
          <Text align="center" size="micro" weight="bold" color={dimmed ?? colors.gold} numberOfLines={1}>
            {month}
          </Text>
        </View>
        <View style={styles.words}>
          <View style={styles.line}>
            <Icon name="schedule" size={16} color={colors.mutedAlt} />
            <Text weight="extrabold">{hoursOf(session)}</Text>
          </View>
          <View style={styles.line}>
            <Pill
              label={typeName(type, t).toUpperCase()}
              color={colors.blueDeep}
              background={colors.tintBlue}
            />
            {past && (
              <Pill
                icon="check"
                label={t('sports.teamDetail.sessionDone')}
                color={colors.inkSoft}
                background={colors.tintNeutral}
              />
            )}
          </View>
        </View>
        <Icon name="chevron_right" size={20} color={colors.faint} />
      </PressableRow>
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12 },
  date: {
    justifyContent: 'center',
    width: 62,
    minHeight: 64,
    padding: 6,
    borderRadius: radius.lg,
    backgroundColor: palette.navy,
  },
  past: { backgroundColor: palette.segment },
  words: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
}));
