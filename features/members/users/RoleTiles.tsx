import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, FilterLine, hint, IconChip, Text } from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';
import { colors, radius, themedStyleSheet } from '@/theme';

import { EVERYBODY } from './listedRoles';
import type { ListedRole, RoleLook } from './listedRoles';

interface Props {
  roles: readonly ListedRole[];
  /** Everybody; undefined until it is known. */
  total?: number;
  /** Empty for everybody. */
  value: string;
  onChange: (role: string) => void;
}

/** How many people have which role, to choose one. */
export function RoleTiles({ roles, total, value, onChange }: Props) {
  const { t } = useTranslation();
  // Everybody comes before the first role.
  const place = roles.findIndex(({ role }) => role === value) + 1;
  return (
    <FilterLine place={place / Math.max(1, roles.length)}>
      <Tile
        look={EVERYBODY}
        label={t('members.allUsersUpper')}
        number={total === undefined ? '—' : t('members.countTotal', { count: total })}
        accessibilityLabel={t('members.allUsers')}
        chosen={value === ''}
        onPress={() => onChange('')}
      />
      {roles.map(({ role, count, ...look }) => {
        const label = roleName(role, t);
        return (
          <Tile
            key={role}
            look={look}
            label={label}
            number={count === undefined ? '—' : t('members.usersUpper', { count })}
            accessibilityLabel={t('members.filterBy', { label })}
            chosen={role === value}
            onPress={() => onChange(role === value ? '' : role)}
          />
        );
      })}
    </FilterLine>
  );
}

interface TileProps {
  look: RoleLook;
  label: string;
  /** Of people. */
  number: string;
  accessibilityLabel: string;
  chosen: boolean;
  onPress: () => void;
}

function Tile({ look, label, number, accessibilityLabel, chosen, onPress }: TileProps) {
  const { icon, tint, ink } = look;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      {...hint(number)}
      {...chosenState(chosen)}
      style={({ pressed }) => [styles.tile, chosen && styles.chosen, pressed && styles.pressed]}
    >
      <IconChip
        name={icon}
        size={32}
        color={chosen ? colors.gold : colors[ink]}
        background={chosen ? colors.brandFillStrong : colors[tint]}
      />
      <View>
        <Text size="small" weight="extrabold" color={chosen ? colors.onBrand : colors.ink}>
          {label}
        </Text>
        <Text size="caption" weight="semibold" color={chosen ? colors.onBrandMuted : colors.muted}>
          {number}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  tile: {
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
