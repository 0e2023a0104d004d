import { useClubPlayers } from '@/data/lookups/hooks';
import type { NamedOption } from '@/data/shared/options';
import { byPerson } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import { ListedPersonField, optionLabels } from '@/shell/uiKit';

interface Props {
  value: NamedOption | null;
  onChange: (player: NamedOption) => void;
}

/** Whose injury it is. Namesakes show what tells them apart. */
export function PlayerField(field: Props) {
  const { t } = useTranslation();
  const players = useClubPlayers();
  return (
    <ListedPersonField
      {...field}
      label={t('medical.field.player')}
      placeholder={t('medical.field.selectPlayer')}
      searchPlaceholder={t('medical.field.searchPlayers')}
      emptyHint={t('medical.field.typeToSearchPlayers')}
      noResults={t('medical.field.noPlayersFound')}
      people={optionLabels(players.data ?? [], byPerson).options}
      query={players}
    />
  );
}
