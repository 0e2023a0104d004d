/*
 * Draws one rival of the standings as a card: rank, crest, name and tags above, the tallies below.
 * A press, the start of a press and a long press are passed up with the rival or its id, so one
 * set of handlers can serve a whole list. That matters because memo skips a redraw just as long as
 * the props stay identical.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, RankBadge, RowCard, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { RivalStanding } from './records';
import { RatePill, Tallies, Tally } from './Tallies';
import { kindWord } from './words';

interface Props {
  rival: RivalStanding;
  /** Its place in the standings. */
  index: number;
  /**
   * Called when the finger goes down, ahead of onOpen, and not for a rival without an id.
   */
  onTouch: (id: string) => void;
  onOpen: (rival: RivalStanding) => void;
  /**
   * Without it a long press has no handler.
   */
  onMenu?: (rival: RivalStanding) => void;
}

export const RivalRow = memo(function RivalRow({ rival, index, onTouch, onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  const { id, noId, name, kind, sportName, logo, isActive, played, scheduled, winRate } = rival;
  // A rival with noId can still be opened, since onOpen gets the whole standing; touch and menu
  // are withheld from it.
  return (
    <RowCard
      onPressIn={() => !noId && onTouch(id)}
      onPress={() => onOpen(rival)}
      onLongPress={onMenu && !noId ? () => onMenu(rival) : undefined}
      accessibilityHint={t('rivals.a11yViewRival', { name })}
      actionsLabel={t('rivals.a11yRivalActions', { name })}
      style={!isActive && styles.retired}
      head={
        <View style={styles.head}>
          <RankBadge index={index} />
          <Avatar name={name} uri={logo} />
          <View style={styles.words}>
            <Text weight="extrabold" numberOfLines={2}>
              {name}
            </Text>
            <View style={styles.tags}>
              {sportName !== '' && <TonePill tone="neutral" label={sportName} />}
              {kind !== '' && <TonePill tone="info" label={kindWord(kind, t)} />}
              {!isActive && <TonePill tone="negative" label={t('rivals.statusRetired')} />}
            </View>
          </View>
          <RatePill rate={winRate} />
        </View>
      }
    >
      <View style={styles.record}>
        <Tallies {...rival} />
        <View style={styles.divider} />
        <Tally label={t('rivals.played')} value={played} />
        <Tally label={t('rivals.scheduled')} value={scheduled} color={colors.brandInk} />
      </View>
    </RowCard>
  );
});

/**
 * The words take the width left between crest and rate, so a long name wraps to a second line
 * there and the tags wrap below it.
 */
const styles = themedStyleSheet((palette) => ({
  retired: { opacity: 0.8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 5 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
  record: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  divider: { width: 1, height: 26, backgroundColor: palette.border },
}));
