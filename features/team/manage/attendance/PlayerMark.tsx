import { memo } from 'react';
import { Pressable } from 'react-native';

import { useNextMark } from '@/data/attendance/marking';
import type { TeamAttendancePlayer, TeamAttendanceRecord } from '@/data/attendance/records/teamMarks';
import { PlayerName } from '@/features/athletes/shared/people/PlayerName';
import { nameOf } from '@/features/athletes/shared/people/useNamesakes';
import type { Namesake } from '@/features/athletes/shared/people/useNamesakes';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Card, Icon, PhotoButton, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { Lock } from './LockNotice';

interface Props {
  player: TeamAttendancePlayer & Namesake;
  record: TeamAttendanceRecord;
  lock: Lock | undefined;
  /** Without it the mark is only shown. */
  onMark: ((recordId: string, status: 'ATTENDED' | 'ABSENT') => void) | undefined;
  onPhoto: (player: TeamAttendancePlayer) => void;
}

export const PlayerMark = memo(function PlayerMark({ player, record, lock, onMark, onPhoto }: Props) {
  const { t } = useTranslation();
  const { name, imageUrl } = player;
  const heardName = nameOf(player);
  const present = record.status === 'P';
  const nextMark = useNextMark(record.recordId, record.status, (from) =>
    from === 'P' ? 'ABSENT' : 'ATTENDED',
  );
  const ink = present ? colors.greenDeep : colors.muted;
  return (
    <Card about={heardName} padding={0} style={[styles.card, present && styles.present]}>
      <PhotoButton onPress={imageUrl ? () => onPhoto(player) : undefined} style={styles.photo}>
        <Avatar name={name} uri={imageUrl} />
      </PhotoButton>
      <PlayerName player={player} weight="extrabold" />
      <Pressable
        onPress={() => onMark?.(record.recordId, nextMark())}
        disabled={!onMark}
        accessibilityRole="checkbox"
        accessibilityLabel={t(actionOf(lock, present), { name: heardName })}
        aria-checked={present}
        aria-disabled={!onMark}
        style={({ pressed }) => [
          styles.chip,
          present && styles.presentChip,
          !onMark && styles.faded,
          pressed && styles.pressed,
        ]}
      >
        <Icon name={present ? 'check_box' : 'check_box_outline_blank'} size={20} color={ink} />
        <Text size="small" weight="extrabold" color={ink}>
          {t(present ? 'sports.teamDetail.present' : 'sports.teamDetail.absent')}
        </Text>
      </Pressable>
    </Card>
  );
});

function actionOf(lock: Lock | undefined, present: boolean) {
  if (lock === 'closed') return 'sports.teamDetail.a11yPastMonth';
  if (lock === 'upcoming') return 'sports.teamDetail.a11yUpcomingSession';
  return present ? 'sports.teamDetail.a11yMarkAbsent' : 'sports.teamDetail.a11yMarkPresent';
}

const styles = themedStyleSheet((palette) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingEnd: 12 },
  photo: { paddingVertical: 6, paddingStart: 12 },
  present: { borderColor: palette.green, backgroundColor: palette.tintGreen },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingStart: 8,
    paddingEnd: 12,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  presentChip: { borderColor: palette.green },
  faded: { opacity: 0.5 },
  pressed: { opacity: 0.72 },
}));
