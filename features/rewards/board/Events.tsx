import { View } from 'react-native';

import { countryName } from '@/core/countries/countryNames';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { writtenPlace } from '@/i18n/writtenPlace';
import { Icon, OverlayNote, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { medalColor, medalWord, scopeWord } from '../words';
import type { LeaderboardEvent } from './details';

interface EventsProps {
  /** Said when there are none. */
  none: string;
  events: readonly LeaderboardEvent[];
}

export const Events = ({ none, events }: EventsProps) => (
  <>
    {events.length === 0 && <OverlayNote icon="info">{none}</OverlayNote>}
    {events.map((event, index) => (
      <JourneyRow key={index} event={event} />
    ))}
  </>
);

/** A championship and what it has brought. */
function JourneyRow({ event }: { event: LeaderboardEvent }) {
  const { t } = useTranslation();
  const { title, category, place, location, country, days, points, medal } = event;
  const finish = place && t('rewards.finish', { place: writtenPlace(place) });
  const about = inOneLine([scopeWord(category, t), finish, location, countryName(country)]);
  return (
    <View accessible style={styles.row}>
      <View style={styles.words}>
        <Text weight="bold">{title}</Text>
        {about !== '' && (
          <Text size="small" color={colors.muted}>
            {about}
          </Text>
        )}
        {days.length > 0 && (
          <Text size="caption" color={colors.muted}>
            {days.map(longDate).join(' – ')}
          </Text>
        )}
      </View>
      <View style={styles.gain}>
        {medal && (
          <View style={styles.medal}>
            <Icon name="military_tech" size={16} color={medalColor(medal)} />
            <Text size="caption" weight="bold" color={colors.inkSoft}>
              {medalWord(medal, t)}
            </Text>
          </View>
        )}
        <Text size="small" weight="extrabold" color={colors.brandInk}>
          {t('rewards.points', { count: points })}
        </Text>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  words: { flex: 1, gap: 2 },
  gain: { alignItems: 'flex-end', gap: 3 },
  medal: { flexDirection: 'row', alignItems: 'center', gap: 3 },
}));
