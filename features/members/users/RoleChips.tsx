import { Pressable, ScrollView, View } from 'react-native';

import { groupedNumber } from '@/core/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { roleName } from '@/shell/useRoleName';
import { IconChip, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { hint } from '@/ui/base/hint';

import type { RoleChip } from './roleChips';

interface Props {
  chips: readonly RoleChip[];
  /** Everybody; undefined until it is known. */
  total?: number;
  /** Empty for everybody. */
  value: string;
  onChange: (role: string) => void;
}

/** How many people have which role, to choose one. */
export function RoleChips({ chips, total, value, onChange }: Props) {
  const { t } = useTranslation();
  const everybody = { role: '', icon: 'group', tint: 'tintNavy', ink: 'brandInk', count: total } as const;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {[everybody, ...chips].map(({ role, icon, tint, ink, count }) => {
        const chosen = role === value;
        return (
          <Pressable
            key={role}
            onPress={() => onChange(chosen ? '' : role)}
            accessibilityRole="button"
            {...hint(role && t('members.filterBy', { label: roleName(role, t) }))}
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.chip, chosen && styles.chosen, pressed && styles.pressed]}
          >
            <IconChip
              name={icon}
              size={32}
              color={chosen ? colors.gold : colors[ink]}
              background={chosen ? colors.brandFillStrong : colors[tint]}
            />
            <View>
              <Text size="small" weight="extrabold" color={chosen ? colors.onBrand : colors.ink}>
                {role ? roleName(role, t) : t('members.allUsers')}
              </Text>
              <Text size="caption" weight="semibold" color={chosen ? colors.onBrandMuted : colors.muted}>
                {count === undefined ? '—' : groupedNumber(count)}
              </Text>
            </View>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = themedStyleSheet((palette) => ({
  strip: { flexGrow: 0, flexShrink: 0, marginHorizontal: -18 },
  chips: { gap: 8, paddingHorizontal: 18 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: 52,
    paddingStart: 9,
    paddingEnd: 14,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy },
  pressed: { opacity: 0.72 },
}));
