import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatSpan } from '@/core/dates/timeValues';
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
        <View style={styles.tags}>
          <Pill label={t('events.eventLabel').toUpperCase()} color={colors.navy} background={colors.gold} />
          {!!sport && <Pill label={sport.toUpperCase()} color={colors.onBrand} background={colors.navy} />}
        </View>
      </BrandGround>
      <View style={styles.body}>
        <Text size="title" weight="extrabold" accessibilityRole="header" numberOfLines={2}>
          {name}
        </Text>
        {days !== '' && <MetaLine icon="calendar_month" text={days} />}
        {fromHour !== '' && toHour !== '' && <MetaLine icon="schedule" text={formatSpan(fromHour, toHour)} />}
        {!!place && <MetaLine icon="place" text={place} />}
        {(venue || filesCount > 0) && (
          <View style={styles.foot}>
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
        )}
      </View>
    </Card>
  );
});

const styles = themedStyleSheet(() => ({
  card: { overflow: 'hidden' },
  picture: { height: 96, borderTopStartRadius: radius.xxl, borderTopEndRadius: radius.xxl },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 10 },
  body: { gap: 6, padding: 14 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
}));
