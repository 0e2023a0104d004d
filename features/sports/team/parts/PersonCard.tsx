import { Pressable, View } from 'react-native';

import type { TeamPerson } from '@/data/teams/records';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';
import { dashInitials } from '@/ui/dashboard/avatars';
import { PressableRow } from '@/ui/dashboard/PressableRow';
import { statusTone, toneColors } from '@/ui/sheet/tones';
import { Card } from '@/ui/surface/Card';
import { Pill } from '@/ui/surface/Pill';

import { RoleBadge } from './RoleBadge';

interface Props {
  p: TeamPerson;
  role?: 'player' | 'coach' | 'moderator';
  /** Opens the person's profile. */
  onOpen?: () => void;
  onMenu?: () => void;
}

/** One of a team's people. */
export function PersonCard({ p, role = 'player', onOpen, onMenu }: Props) {
  const { t } = useTranslation();
  const isPlayer = role === 'player';
  const about = {
    coach: t('sports.teamDetail.coachLabel').toUpperCase(),
    moderator: t('sports.teamDetail.roleModerator').toUpperCase(),
    player: [p.isCaptain && t('sports.teamDetail.captain'), p.position].filter(Boolean).join(' · '),
  }[role];
  return (
    <Card lifted padding={0} style={styles.card}>
      <PressableRow
        onPress={onOpen}
        a11yLabel={t('sports.teamDetail.a11yOpenProfile', { name: p.name })}
        style={styles.person}
      >
        <View>
          <Avatar initials={dashInitials(p.name)} uri={p.imageUrl} size={46} rounded={radius.lg} />
          <RoleBadge role={isPlayer && p.isCaptain ? 'captain' : role} />
        </View>
        <View style={styles.words}>
          <Text weight="extrabold" numberOfLines={1}>
            {p.name}
          </Text>
          {about !== '' && (
            <Text
              size={isPlayer ? 12 : 10.5}
              weight={isPlayer ? 'regular' : 'bold'}
              tracking={isPlayer ? undefined : 0.5}
              color={colors.mutedAlt}
              numberOfLines={1}
            >
              {about}
            </Text>
          )}
          {isPlayer && p.statuses.length > 0 && (
            <View style={styles.statuses}>
              {p.statuses.map((status, index) => (
                <Pill key={index} label={status} {...toneColors(statusTone(status))} />
              ))}
            </View>
          )}
        </View>
      </PressableRow>
      {onMenu && (
        <Pressable
          onPress={onMenu}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel={t('sports.teamDetail.a11yPlayerOptions', { name: p.name })}
          style={({ pressed }) => [styles.menu, pressed && styles.pressed]}
        >
          <Icon name="more_vert" size={20} color={colors.mutedAlt} />
        </Pressable>
      )}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center' },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 13, padding: 12 },
  words: { flex: 1, gap: 2 },
  statuses: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginTop: 3 },
  menu: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginEnd: 4 },
  pressed: { opacity: 0.6 },
}));
