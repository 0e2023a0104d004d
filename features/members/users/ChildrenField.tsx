import { View } from 'react-native';

import { useClubPlayers } from '@/data/lookups/hooks';
import { byPerson } from '@/data/shared/options';
import type { Mention } from '@/data/users/records';
import { useTranslation } from '@/i18n/useTranslation';
import { ListedItem, ListedPersonField, optionLabels } from '@/shell/uiKit';

interface Props {
  chosen: readonly Mention[];
  onChange: (chosen: Mention[]) => void;
}

/** Whose parent somebody is. */
export function ChildrenField({ chosen, onChange }: Props) {
  const { t } = useTranslation();
  const players = useClubPlayers();
  // What is sent is what shows: a changed list has no place for a child who can't be told.
  const change = (children: Mention[]) => onChange(children.filter(({ noId }) => !noId));
  const { options } = optionLabels(players.data ?? [], byPerson);
  return (
    <View>
      <ListedPersonField
        label={t('members.players')}
        required={chosen.length === 0}
        value={null}
        onChange={(child) => change([...chosen, child])}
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
          removeLabel={t('members.removeItem', { item: child.name })}
          style={{ marginTop: 8 }}
          onRemove={() => change(chosen.filter((other) => other !== child))}
        />
      ))}
    </View>
  );
}
