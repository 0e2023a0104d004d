import { View } from 'react-native';

import type { SportTeam } from '@/data/sports/records';
import { AVATAR_PALETTE } from '@/features/team/shared/avatarPalette';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, ProgressBar, RowCard, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  team: SportTeam;
  /** Its place in the list. */
  index: number;
  onOpen?: () => void;
  onMenu?: () => void;
}

export function TeamRow({ team, index, onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  const { name, coach, players, attendance, imageUrl } = team;
  const count = t('sports.playersCount', { count: players });
  return (
    <RowCard
      onPress={onOpen}
      onLongPress={onMenu}
      accessibilityHint={t('sports.a11y.openTeam', { name })}
      actionsLabel={t('sports.a11y.teamActions', { name })}
      style={styles.team}
    >
      <Avatar
        initials={teamInitials(name)}
        uri={imageUrl}
        color={AVATAR_PALETTE[index % AVATAR_PALETTE.length]}
        size={46}
        rounded={radius.lg}
      />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={2}>
          {name}
        </Text>
        <Text size="caption" color={colors.muted} numberOfLines={2}>
          {inOneLine([count, coach && t('sports.coach', { coach })])}
        </Text>
      </View>
      {attendance !== null && (
        <View style={styles.attendance}>
          <Text align="end" weight="extrabold" color={colors.brandInk}>
            {`${Math.round(attendance)}%`}
          </Text>
          <ProgressBar pct={attendance} height={4} />
        </View>
      )}
    </RowCard>
  );
}

/** "UFB" for Under Fifteen Boys, "FAL" for Falcons. */
export function teamInitials(name: string): string {
  const words = name.split(' ').filter(Boolean);
  const letters = words.length === 1 ? [...name.trim()] : words.map((word) => [...word][0]);
  return letters.slice(0, 3).join('').toUpperCase();
}

const styles = themedStyleSheet(() => ({
  team: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
  attendance: { width: 42, gap: 5 },
}));
