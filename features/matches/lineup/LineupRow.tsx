import { Pressable, View } from 'react-native';

import { spoken } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Icon, PersonIdentity, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { LineupPlayer, LineupRole } from '../records/lineup';

interface Props {
  player: LineupPlayer;
  role: LineupRole | undefined;
  onChoose: (role: LineupRole) => void;
}

export function LineupRow({ player, role, onChoose }: Props) {
  const { t } = useTranslation();
  const { name, position, imageUrl, noId } = player;
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        <PersonIdentity compact size={36} name={name} avatarUrl={imageUrl} meta={position} />
      </View>
      {!noId && (
        <View style={styles.roles}>
          <RoleButton
            label={t('matches.primary')}
            player={name}
            icon="person"
            active={role === 'primary'}
            tone={colors.navy}
            activeInk={colors.onBrand}
            onPress={() => onChoose('primary')}
          />
          <RoleButton
            label={t('matches.substitutes')}
            player={name}
            icon="person_add"
            active={role === 'substitute'}
            tone={colors.gold}
            activeInk={colors.onGold}
            onPress={() => onChoose('substitute')}
          />
        </View>
      )}
    </View>
  );
}

interface RoleButtonProps {
  label: string;
  player: string;
  icon: IconName;
  active: boolean;
  tone: string;
  activeInk: string;
  onPress: () => void;
}

function RoleButton({ label, player, icon, active, tone, activeInk, onPress }: RoleButtonProps) {
  const ink = active ? activeInk : colors.muted;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={spoken([label, player])}
      {...chosenState(active)}
      style={({ pressed }) => [
        styles.role,
        active && { borderColor: tone, backgroundColor: tone },
        pressed && styles.pressed,
      ]}
    >
      <Icon name={icon} size={17} color={ink} />
      <Text size="micro" weight="bold" color={ink} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 7,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  // On a small phone the roles stand below, not in the name's place.
  person: { flexGrow: 1, flexShrink: 1, flexBasis: 125 },
  roles: { flexDirection: 'row', gap: 6, marginStart: 'auto' },
  role: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
    width: 68,
    minHeight: 44,
    paddingHorizontal: 3,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.md,
    backgroundColor: palette.surface,
  },
  pressed: { opacity: 0.7 },
}));
