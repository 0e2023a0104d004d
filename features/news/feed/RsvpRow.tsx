import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';

import { RSVP_STATUSES } from '../records';
import type { NewsPost, RsvpStatus } from '../records';

const WORDS = { going: 'news.rsvpGoing', maybe: 'news.rsvpMaybe', not_going: 'news.rsvpCantGo' } as const;

type Props = NonNullable<NewsPost['rsvp']> & { onAnswer: (status: RsvpStatus) => void };

/** Who comes, and whether the reader does. */
export function RsvpRow({ counts, mine, onAnswer }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {RSVP_STATUSES.map((status) => {
        const chosen = status === mine;
        const label = t(WORDS[status]);
        return (
          <Pressable
            key={status}
            onPress={() => onAnswer(status)}
            accessibilityRole="button"
            accessibilityLabel={t('news.rsvpA11y', { label, count: counts[status] })}
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.answer, chosen && styles.chosen, pressed && styles.pressed]}
          >
            <Text size="small" weight="extrabold" color={chosen ? colors.onBrand : colors.inkSoft}>
              {label}
            </Text>
            <Text size="caption" weight="bold" color={chosen ? colors.gold : colors.mutedAlt}>
              {counts[status]}
            </Text>
          </Pressable>
        );
      })}
    </View>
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
