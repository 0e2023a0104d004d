import { ScrollView, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Card, MetaLine, SectionHead, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import type { NewsPost } from '../records';
import { eventMoment } from '../words';

/** What lies ahead, at a glance. */
export function EventStrip({ events }: { events: readonly NewsPost[] }) {
  const { t } = useTranslation();
  return (
    <View style={styles.strip}>
      <SectionHead icon="event" title={t('news.upcomingEvents')} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.cards}
      >
        {events.map(({ id, title, eventDate, rsvp }) => (
          <Card key={id} accessible padding={14} style={styles.card}>
            <Text weight="extrabold" numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <MetaLine icon="schedule" text={eventDate ? eventMoment(eventDate, false) : t('news.dateTbc')} />
            <MetaLine icon="groups" text={t('news.goingCount', { count: rsvp?.counts.going ?? 0 })} />
          </Card>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  strip: { gap: 10 },
  scroller: { marginHorizontal: -18 },
  cards: { gap: 10, paddingHorizontal: 18, paddingBottom: 6 },
  card: { width: 210, gap: 5 },
  title: { flexGrow: 1 },
}));
