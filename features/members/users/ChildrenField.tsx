import { View } from 'react-native';

import { useClubPlayers } from '@/data/lookups/hooks';
import { byPerson } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import { ListedPersonField } from '@/ui/form/ListedPersonField';
import { optionLabels } from '@/ui/form/optionLabels';

import { ListedItem } from '../form/ListedItem';

interface Props {
  chosen: readonly NamedOption[];
  onChange: (chosen: NamedOption[]) => void;
}

/** Whose parent somebody is. */
export function ChildrenField({ chosen, onChange }: Props) {
  const { t } = useTranslation();
  const players = useClubPlayers();
  const { options } = optionLabels(players.data ?? [], byPerson);
  return (
    <View>
      <ListedPersonField
        label={t('members.players')}
        required={chosen.length === 0}
        value={null}
        onChange={(child) => onChange([...chosen, child])}
        placeholder={t(chosen.length === 0 ? 'members.selectPlayer' : 'members.addPlayer')}
        searchPlaceholder={t('members.searchPlayers')}
        emptyHint={t('members.typeToSearchPlayers')}
        noResults={t('members.noPlayersFound')}
        people={options.filter(({ id }) => !chosen.some((child) => child.id === id))}
        query={players}
      />
      {chosen.map((child) => (
        <ListedItem
          key={child.id}
          icon="person"
          text={child.name}
          onRemove={() => onChange(chosen.filter((other) => other !== child))}
        />
      ))}
    </View>
  );
}
