import { memo } from 'react';
import { Pressable, View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { hint, Icon, Rows, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { medalLabel } from '../medals';
import { MedalBadge } from '../parts/MedalBadge';
import type { TrophyEntry } from './records';
import { dateOf, winnerName } from './words';

interface Props {
  entries: readonly TrophyEntry[];
  onOpen: (id: string) => void;
}

/** All that was won at one place. */
export const PlaceRows = ({ entries, onOpen }: Props) => (
  <Rows rows={entries} keyOf={({ id }) => id}>
    {(entry) => <PlaceRow entry={entry} onOpen={onOpen} />}
  </Rows>
);

const PlaceRow = memo(function PlaceRow({ entry, onOpen }: { entry: TrophyEntry; onOpen: Props['onOpen'] }) {
  const { t } = useTranslation();
  const { id, event, medal } = entry;
  const name = winnerName(entry, t);
  return (
    <Pressable
      onPress={() => onOpen(id)}
      accessibilityRole="button"
      {...hint(t('trophyTrail.a11y.openAchievement', { name, event }))}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View accessibilityRole="image" accessibilityLabel={medalLabel(medal, t)}>
        <MedalBadge medal={medal} />
      </View>
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={2}>
          {name}
        </Text>
        <Text size="small" color={colors.muted} numberOfLines={2}>
          {inOneLine([event, dateOf(entry)])}
        </Text>
      </View>
      <Icon name="chevron_right" size={20} color={colors.mutedAlt} />
    </Pressable>
  );
});

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 11,
    minHeight: 56,
    paddingVertical: 9,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  words: { flex: 1, gap: 1 },
  pressed: { opacity: 0.72 },
}));
