import { Pressable, ScrollView, View } from 'react-native';

import type { ChildPlayer } from '@/data/players/myPlayers';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Icon, scale, tabState, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  items: ChildPlayer[];
  value: string;
  onChange: (id: string) => void;
}

/** Whose month a parent sees. */
export function ChildSelector({ items, value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.selector}>
      <Text size="micro" weight="extrabold" tracking={1.2} color={colors.onBrandFaint}>
        {t('dashboard.parentHome.viewing').toUpperCase()}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        style={styles.strip}
        contentContainerStyle={styles.chips}
      >
        {items.map(({ id, name, iconUrl }) => {
          const selected = id === value;
          const ink = selected ? colors.onGold : colors.onBrand;
          return (
            <Pressable
              key={id}
              onPress={() => onChange(id)}
              {...tabState(selected)}
              accessibilityLabel={t('dashboard.parentHome.a11ySelect', { name })}
              style={({ pressed }) => [styles.chip, selected && styles.selected, pressed && styles.pressed]}
            >
              <Avatar
                name={name}
                uri={iconUrl}
                size={30}
                rounded={15}
                color={selected ? colors.navy : colors.brandFillStrong}
                fg={selected ? colors.gold : colors.onBrand}
              />
              <Text size="small" weight="bold" color={ink} numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              {selected && <Icon name="check" size={16} color={ink} />}
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  selector: { gap: scale(6), marginTop: scale(8) },
  // From edge to edge of the hero.
  strip: { flexGrow: 0, marginHorizontal: scale(-20) },
  chips: { gap: scale(8), paddingHorizontal: scale(20) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingStart: 7,
    paddingEnd: 14,
    borderWidth: 1,
    borderColor: palette.brandBorderStrong,
    borderRadius: radius.pill,
    backgroundColor: palette.brandFill,
  },
  // Of a long name the next child still shows.
  name: { maxWidth: scale(160) },
  selected: { borderColor: palette.gold, backgroundColor: palette.gold },
  pressed: { opacity: 0.72 },
}));
