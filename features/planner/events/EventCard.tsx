import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatSpan12 } from '@/core/dates/timeValues';
import { dateRange } from '@/i18n/dateRange';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandGround, Card, MetaLine, Picture, Pill, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { venueWord } from '../venueWord';
import type { ClubEvent } from './records';

interface Props {
  event: ClubEvent;
  sport?: string;
  branch?: string;
}

export const EventCard = memo(function EventCard({ event, sport, branch }: Props) {
  const { t } = useTranslation();
  const { name, date, endDate, fromHour, toHour, imageUrl, venue, filesCount } = event;
  const place = event.location || branch;
  const days = dateRange(date, endDate);
  return (
    <Card lifted padding={0} style={styles.card}>
      <BrandGround style={styles.picture}>
        {imageUrl !== '' && <Picture source={imageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />}
      </BrandGround>
      <View style={styles.body}>
        <View style={styles.line}>
          <Pill label={t('events.eventLabel')} color={colors.navy} background={colors.gold} />
          {!!sport && <Pill label={sport} color={colors.onBrand} background={colors.navy} />}
          {venue && (
            <TonePill
              icon={venue === 'Internal' ? 'home' : 'travel_explore'}
              tone={venue === 'Internal' ? 'positive' : 'info'}
              label={venueWord(venue, t)}
            />
          )}
          {filesCount > 0 && (
            <Pill
              icon="photo_library"
              label={filesCount}
              color={colors.muted}
              background={colors.tintNeutral}
            />
          )}
        </View>
        <Text size="title" weight="extrabold" accessibilityRole="header" numberOfLines={2}>
          {name}
        </Text>
        <View style={styles.line}>
          {days !== '' && <MetaLine icon="calendar_month" text={days} />}
          {fromHour !== '' && toHour !== '' && (
            <MetaLine icon="schedule" text={formatSpan12(fromHour, toHour)} />
          )}
          {!!place && <MetaLine icon="place" text={place} />}
        </View>
      </View>
    </Card>
  );
});

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', overflow: 'hidden' },
  picture: { width: 88, borderTopStartRadius: radius.xxl, borderBottomStartRadius: radius.xxl },
  body: { flex: 1, gap: 7, padding: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 5 },
}));
