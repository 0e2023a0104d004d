/*
 * Draws one competition of the list as a card: picture, type and sport, name with status, then
 * dates and place. The look of the type supplies the accent, the tint and the icon given to the
 * photo as its child. Touches go back to the list with the whole row, first onTouch when the
 * finger comes down, then onOpen for the press.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, MetaLine, Photo, RowCard, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { competitionDates } from '../parts/dates';
import { typeLook } from '../parts/looks';
import { StatusPill } from '../parts/StatusPill';
import type { CompetitionListRow } from '../records/lists';

interface Props {
  row: CompetitionListRow;
  /**
   * Called as soon as the finger is down, before it is known whether a press follows.
   */
  onTouch: (row: CompetitionListRow) => void;
  /** Absent where there is nothing to open. */
  onOpen: ((row: CompetitionListRow) => void) | undefined;
}

/**
 * The memo skips a render while the props are identical, so row, onTouch and onOpen should keep
 * their identity between renders of the list.
 */
export const CompetitionCard = memo(function CompetitionCard({ row, onTouch, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, type, sportName, location, status, imageUrl } = row;
  const { icon, accent, tint } = typeLook(type);
  // Empty text where there is nothing to show; the line and its icon are then left out, as with
  // the location.
  const dates = competitionDates(row);
  return (
    <RowCard onPressIn={() => onTouch(row)} onPress={onOpen && (() => onOpen(row))} accent={accent}>
      <View style={styles.head}>
        <View style={styles.picture}>
          <Photo uri={imageUrl}>
            <IconChip name={icon} size={PICTURE} rounded={radius.lg} color={accent} background={tint} />
          </Photo>
        </View>
        <View style={styles.words}>
          <View style={styles.clipped}>
            <View style={styles.kinds}>
              <Kind color={accent}>{t(`competitions.type.${type}`)}</Kind>
              {sportName !== '' && <Kind color={colors.muted}>{sportName}</Kind>}
            </View>
          </View>
          <View style={styles.title}>
            <Text size="title" weight="extrabold" numberOfLines={3} style={styles.name}>
              {name}
            </Text>
            <StatusPill status={status} />
          </View>
        </View>
      </View>
      <View style={styles.foot}>
        <View style={styles.facts}>
          {dates !== '' && <MetaLine icon="calendar_month" text={dates} />}
          {location !== '' && <MetaLine icon="place" text={location} />}
        </View>
        <IconChip
          name="arrow_forward"
          size={26}
          rounded={radius.sm}
          color={colors.gold}
          background={colors.navy}
        />
      </View>
    </RowCard>
  );
});

/**
 * Sizes both the clipped box and the chip inside it, so the icon fills the place of the picture
 * exactly.
 */
const PICTURE = 48;
/**
 * Both the width of a dot and the distance the row of kinds is shifted; the two must be equal for
 * the clipping to work.
 */
const DOT = 12;

/** Behind a dot that is cut off where a line begins with it. */
function Kind({ color, children }: { color: string; children: string }) {
  // Shared by dot and word, so both have the same size and weight.
  const look = { size: 'micro', weight: 'extrabold' } as const;
  return (
    <View style={styles.kind}>
      <Text {...look} aria-hidden align="center" color={colors.muted} style={styles.dot}>
        ·
      </Text>
      <Text {...look} tracking={0.8} color={color} numberOfLines={1} style={styles.word}>
        {children.toUpperCase()}
      </Text>
    </View>
  );
}

/**
 * The row of kinds starts 12 before its wrapper, whose hidden overflow cuts off that strip. The
 * first dot of each line, also of a wrapped one, lies exactly in it, while dots further along stay
 * visible. Using marginStart makes this follow the writing direction. The kind is at most as wide
 * as its row and the word may shrink, so a long sport name is shortened instead of running out of
 * the card.
 */
const styles = themedStyleSheet((palette) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    overflow: 'hidden',
    borderRadius: radius.lg,
  },
  words: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  name: { flex: 1 },
  clipped: { overflow: 'hidden' },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', marginStart: -DOT },
  kind: { flexDirection: 'row', maxWidth: '100%' },
  dot: { width: DOT },
  word: { flexShrink: 1 },
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 4 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
