import { Pressable, View } from 'react-native';

import { RSVP_STATUSES } from '@/data/news/records';
import type { NewsEvent, RsvpStatus } from '@/data/news/records';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Text, useNameInRow } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

const WORDS = { going: 'news.rsvpGoing', maybe: 'news.rsvpMaybe', not_going: 'news.rsvpCantGo' } as const;

interface Props {
  event: NewsEvent;
  onAnswer: (status: RsvpStatus) => void;
}

/** Who comes, and whether the reader does. */
export function RsvpRow({ event: { rsvpCounts, myRsvp }, onAnswer }: Props) {
  return (
    <View style={styles.row}>
      {RSVP_STATUSES.map((status) => (
        <Answer
          key={status}
          word={WORDS[status]}
          count={rsvpCounts[status]}
          chosen={status === myRsvp}
          onPress={() => onAnswer(status)}
        />
      ))}
    </View>
  );
}

interface AnswerProps {
  word: (typeof WORDS)[RsvpStatus];
  count: number;
  chosen: boolean;
  onPress: () => void;
}

function Answer({ word, count, chosen, onPress }: AnswerProps) {
  const { t } = useTranslation();
  const label = t(word);
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(t('news.rsvpA11y', { label, count }))}
      {...chosenState(chosen)}
      style={({ pressed }) => [styles.answer, chosen && styles.chosen, pressed && styles.pressed]}
    >
      <Text size="small" weight="extrabold" color={chosen ? colors.onBrand : colors.inkSoft}>
        {label}
      </Text>
      <Text size="caption" weight="bold" color={chosen ? colors.gold : colors.muted}>
        {count}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', gap: 8 },
  answer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    borderWidth: 1,
    borderColor: palette.borderStrong,
    borderRadius: radius.md,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.72 },
}));
