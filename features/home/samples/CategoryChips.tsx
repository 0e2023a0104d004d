/*
 * Draws a strip of category chips that scrolls sideways, with one chip highlighted. It keeps no
 * state: the parent passes the chosen category in as value and must pass a new one after onChange,
 * or the highlight stays where it was.
 */
import { Pressable, ScrollView } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import type { IconName } from '@/ui/base/Icon';

/**
 * The order here is the order on the screen. With satisfies the keys stay literal, so that
 * Category is a union of them and a new entry extends it by itself.
 */
const CATEGORIES = {
  all: ['All'],
  main: ['Main Courses'],
  snacks: ['Snacks'],
  desserts: ['Desserts'],
  drinks: ['Drinks'],
  fav: ['Favorites', 'favorite'],
  history: ['History', 'history'],
} satisfies Record<string, [label: string, icon?: IconName]>;

export type Category = keyof typeof CATEGORIES;

interface Props {
  value: Category;
  /**
   * Also called when the chip that is already chosen gets pressed.
   */
  onChange: (category: Category) => void;
}

export function CategoryChips({ value, onChange }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {Object.entries<[label: string, icon?: IconName]>(CATEGORIES).map(([key, [label, icon]]) => {
        const chosen = key === value;
        // Icon and label share one ink, which has to stay readable on the navy fill of a chosen
        // chip.
        const ink = chosen ? colors.onBrand : colors.muted;
        return (
          <Pressable
            key={key}
            onPress={() => onChange(key as Category)}
            accessibilityRole="button"
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.chip, chosen && styles.chosen, pressed && styles.pressed]}
          >
            {icon && <Icon name={icon} size={15} color={ink} />}
            <Text size="small" weight="bold" color={ink}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The strip reaches 18 beyond its container on both sides and pads its content by the same 18, so
 * chips line up with the page at rest yet scroll to its edge. Change both numbers together.
 */
const styles = themedStyleSheet((palette) => ({
  strip: { flexGrow: 0, marginHorizontal: -18 },
  chips: { gap: 8, paddingHorizontal: 18 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: palette.borderStrong,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.72 },
}));
