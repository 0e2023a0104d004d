import { View } from 'react-native';

import { useClubPlayers } from '@/data/lookups/hooks';
import type { NamedOption } from '@/data/shared/options';
import { PLAYER_ROLE } from '@/data/users/records';
import { usePeopleLabels } from '@/features/athletes/shared/people/PeopleField';
import { PlayerPicker } from '@/features/athletes/shared/people/PlayerPicker';
import { useTranslation } from '@/i18n/useTranslation';
import { Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  chosen: readonly NamedOption[];
  onChange: (players: NamedOption[]) => void;
  /** Several players get the same. */
  group: boolean;
}

/** For whom it is. Namesakes show what tells them apart, in the list and once they are chosen. */
export function PlayersField({ chosen, onChange, group }: Props) {
  const { t } = useTranslation();
  const players = useClubPlayers();
  const { told } = usePeopleLabels(players.data ?? [], chosen, PLAYER_ROLE);
  const pick = (player: NamedOption) => {
    if (!group) return onChange([player]);
    const others = chosen.filter(({ id }) => id !== player.id);
    onChange(others.length < chosen.length ? others : [...chosen, player]);
  };
  return (
    <>
      <PlayerPicker
        label={t('medical.medication.form.player')}
        placeholder={t('medical.medication.form.pickPlayer')}
        searchPlaceholder={t('medical.searchPlayersByName')}
        multiple={group}
        value={chosen}
        onChange={pick}
        people={players.data ?? []}
        query={players}
      />
      {group && chosen.length > 0 && (
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 8 }}>
          {told.map(({ id, name }) => (
            <Pill key={id} icon="person" label={name} color={colors.brandInk} background={colors.tintNavy} />
          ))}
        </View>
      )}
    </>
  );
}
