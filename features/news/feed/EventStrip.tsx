import { View } from 'react-native';

import type { NewsEvent } from '@/data/news/records';
import { eventMoment } from '@/features/news/shared/words';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Eyebrow, MetaLine, Sideways, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

/** What lies ahead, at a glance. */
export function EventStrip({ events }: { events: readonly NewsEvent[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.strip}>
      <Eyebrow icon="event" label={t('news.upcomingEvents')} />
      <Sideways contentContainerStyle={styles.cards}>
        {events.map(({ id, title, eventDate, rsvpCounts }) => (
          <Card key={id} accessible padding={10} style={styles.card}>
            <Text weight="extrabold" numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <MetaLine icon="schedule" text={eventDate ? eventMoment(eventDate, false) : t('news.dateTbc')} />
            <MetaLine icon="groups" text={t('news.goingCount', { count: rsvpCounts.going })} />
          </Card>
        ))}
      </Sideways>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  strip: { gap: 8 },
  cards: { alignItems: 'stretch', paddingBottom: 3 },
  card: { width: 210, gap: 4 },
  // Room for two lines, also where there is one.
  title: { lineHeight: 19, minHeight: 38 },
}));
