import { useClubPlayers } from '@/data/lookups/hooks';
import type { NamedOption } from '@/data/shared/options';
import { PlayerPicker } from '@/features/athletes/shared/people/PlayerPicker';
import { useTranslation } from '@/i18n/useTranslation';

interface Props {
  value: NamedOption | null;
  onChange: (player: NamedOption) => void;
}

/** Whose injury it is. */
export function PlayerField(field: Props) {
  const { t } = useTranslation();
  const players = useClubPlayers();
  return (
    <PlayerPicker
      {...field}
      label={t('medical.field.player')}
      placeholder={t('medical.field.selectPlayer')}
      searchPlaceholder={t('medical.field.searchPlayers')}
      emptyHint={t('medical.field.typeToSearchPlayers')}
      noResults={t('medical.field.noPlayersFound')}
      people={players.data ?? []}
      query={players}
    />
  );
}
