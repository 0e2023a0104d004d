import { View } from 'react-native';

import { usePlayerProfile } from '@/data/player-profile/hooks';
import { useMyPlayers } from '@/data/players/myPlayers';
import type { ChildPlayer } from '@/data/players/myPlayers';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import {
  EmptyState,
  PeopleCard,
  Pill,
  QueryBoundary,
  SectionHead,
  statusTone,
  Text,
  TonePill,
} from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

/** The athletes whom a parent looks after. */
export function DependantsTab() {
  const { t } = useTranslation();
  const players = useMyPlayers();
  const count = players.data?.length ?? 0;
  return (
    <>
      <SectionHead icon="family_restroom" title={t('account.dependants.title')}>
        {count > 0 && <Pill label={count} color={colors.accentInk} background={colors.tintGold} />}
      </SectionHead>
      <QueryBoundary
        query={players}
        compact
        loadingLabel={t('common.loading')}
        errorTitle={t('account.dependants.loadError')}
        empty={count === 0 && <EmptyState compact icon="person_off" title={t('account.dependants.empty')} />}
      >
        {players.data?.map((child) => (
          <DependantRow key={child.id} child={child} />
        ))}
      </QueryBoundary>
    </>
  );
}

function DependantRow({ child }: { child: ChildPlayer }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { data: player } = usePlayerProfile(child.noId ? '' : child.id);
  const trains = inOneLine([player?.sports[0], player?.teams[0]?.name]);
  return (
    <PeopleCard
      lifted
      marked
      person={{ name: child.name, imageUrl: child.iconUrl ?? player?.imageUrl ?? null }}
      onOpen={wayTo('/player-detail', child)}
      details={
        <View style={styles.details}>
          <Text size="small" color={colors.muted} numberOfLines={1} style={styles.trains}>
            {trains || t('account.dependants.athlete')}
          </Text>
          {player?.status ? (
            <TonePill
              dot
              label={t.code('athletes.playerStatus', player.status).toUpperCase()}
              tone={statusTone(player.status)}
            />
          ) : null}
        </View>
      }
    />
  );
}

const styles = themedStyleSheet(() => ({
  // A long team gets a line of its own before it would be cut.
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  trains: { flexShrink: 1 },
}));
