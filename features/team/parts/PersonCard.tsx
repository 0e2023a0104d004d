import { StyleSheet, View } from 'react-native';

import type { TeamPerson } from '@/data/teams/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { CardButtons, IconButton, PeopleCard, Pill, statusTone, Text, toneColors } from '@/shell/uiKit';
import { colors } from '@/theme';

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
  return (
    <PeopleCard
      lifted
      person={p}
      onOpen={onOpen}
      badge={<RoleBadge role={role === 'player' && p.isCaptain ? 'captain' : role} />}
      details={role === 'player' ? <AboutPlayer player={p} /> : <StaffRole role={role} />}
      actions={
        onMenu && (
          <CardButtons>
            <IconButton
              icon="more_vert"
              label={t('sports.teamDetail.a11yPlayerOptions', { name: p.name })}
              onPress={onMenu}
              color={colors.mutedAlt}
            />
          </CardButtons>
        )
      }
    />
  );
}

function AboutPlayer({ player: { isCaptain, position, statuses } }: { player: TeamPerson }) {
  const { t } = useTranslation();
  const about = inOneLine([isCaptain && t('sports.teamDetail.captain'), position]);
  return (
    <>
      {about !== '' && (
        <Text size="small" color={colors.muted} numberOfLines={1}>
          {about}
        </Text>
      )}
      {statuses.length > 0 && (
        <View style={styles.statuses}>
          {statuses.map((status, index) => (
            <Pill
              key={index}
              label={t.code('athletes.playerStatus', status)}
              {...toneColors(statusTone(status))}
            />
          ))}
        </View>
      )}
    </>
  );
}

function StaffRole({ role }: { role: 'coach' | 'moderator' }) {
  const { t } = useTranslation();
  const word = t(role === 'coach' ? 'sports.teamDetail.coachLabel' : 'sports.teamDetail.roleModerator');
  return (
    <Text size="micro" weight="bold" tracking={0.5} color={colors.muted} numberOfLines={1}>
      {word.toUpperCase()}
    </Text>
  );
}

const styles = StyleSheet.create({
  statuses: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginTop: 2 },
});
