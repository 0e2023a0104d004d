import { useCanAccessFeature } from '@/core/access/hooks';
import { APP_PERMISSION } from '@/core/access/permissions';
import { usePlayerProfile } from '@/data/player-profile/hooks';
import type { PlayerProfileData } from '@/data/player-profile/records';
import { useStarCategories } from '@/data/players/hooks';
import { useTeamPlayers } from '@/data/teams/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, PersonHero, Pill, statusTone, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  playerId: string;
  onEdit: () => void;
}

/** Whose screen it is. */
export function Hero({ playerId, onEdit }: Props) {
  const { t } = useTranslation();
  const mayEdit = useCanAccessFeature(APP_PERMISSION.EDIT_PLAYER);
  const { data: player, isLoading } = usePlayerProfile(playerId);
  const category = useCategory(player);
  const statuses = useStatuses(playerId, player);
  return (
    <PersonHero
      name={player?.name ?? ''}
      photoUrl={player?.imageUrl}
      loading={isLoading}
      pills={
        <>
          {category !== '' && (
            <Pill icon="star" label={category} color={colors.accentInk} background={colors.tintGold} />
          )}
          {statuses.map((status, index) => (
            <TonePill
              key={index}
              dot
              tone={statusTone(status)}
              label={t.code('athletes.playerStatus', status)}
            />
          ))}
          {player?.sports.map((sport, index) => (
            <Pill
              key={index}
              icon="sports"
              label={sport}
              color={colors.onBrandMuted}
              background={colors.brandFill}
            />
          ))}
        </>
      }
      action={
        player &&
        mayEdit && (
          <IconButton
            icon="edit"
            label={t('athletes.editProfile.editA11y')}
            onPress={onEdit}
            color={colors.gold}
            background={colors.brandFillStrong}
            size={38}
          />
        )
      }
    />
  );
}

/** By its id: the profile's own word for it may be out of date. */
function useCategory(player: PlayerProfileData | undefined): string {
  const { data: categories } = useStarCategories();
  if (!player) return '';
  return categories?.find(({ id }) => id === player.categoryId)?.name ?? player.category;
}

/** Whether the player can train is known to the team. */
function useStatuses(playerId: string, player: PlayerProfileData | undefined): readonly string[] {
  const [team] = player?.teams ?? [];
  const { data: roster } = useTeamPlayers(team && !team.noId ? team.id : '');
  return roster?.find(({ id, noId }) => !noId && (id === playerId || id === player?.id))?.statuses ?? [];
}
