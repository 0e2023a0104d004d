import { useQueries } from '@tanstack/react-query';

import { inOrder } from '@/core/server/inOrder';
import { afterTyping, useMayRead } from '@/data/shared/hooks';
import { idsOf } from '@/data/shared/options';
import type { Person } from '@/data/shared/options';
import { getSystemUsers } from '@/data/users/calls';
import type { SystemUser } from '@/data/users/records';
import { inOneLine } from '@/i18n/inOneLine';

const SHOWN = 20;

/** With whom a list begins, before it is narrowed by typing: the last of many namesakes can't be found by that. */
export function firstOf<Row extends Person>(people: readonly Row[]): Row[] {
  const names = new Set(people.slice(0, SHOWN).map(({ name }) => name));
  return people.filter(({ name }) => names.has(name));
}

const REGISTER = 'register';

/**
 * People, of whom the namesakes among those shown bear what the club's register knows of them. It is asked for one name
 * after the other, and left alone once it has refused: then they are counted.
 */
export function useNamesakeFacts<Row extends Person>(
  people: readonly Row[],
  shown: readonly { id: string }[],
  role = '',
): Row[] {
  const mayRead = useMayRead();
  const shownIds = new Set(idsOf(shown));
  const ids = new Map<string, Set<string>>();
  for (const { id, name } of people) if (shownIds.has(id)) ids.set(name, new Set());
  for (const { id, name } of people) ids.get(name)?.add(id);
  const shared = [...ids].filter(([, namesakes]) => namesakes.size > 1);

  const closed = [REGISTER, role];
  const answers = useQueries({
    queries: shared.map(([name]) => ({
      queryKey: [REGISTER, role, name],
      queryFn: ({ client, signal }) =>
        afterTyping(name, () =>
          inOrder(REGISTER, async () => {
            if (client.getQueryData(closed)) return null;
            const users = await getSystemUsers({ search: name, userType: role, size: 200 }, signal).catch(
              () => {
                if (!signal.aborted) client.setQueryData(closed, true);
              },
            );
            return users?.items.filter((user) => user.name === name && !user.noId) ?? null;
          }),
        ),
      staleTime: 'static',
      enabled: mayRead,
    })),
  });
  const details = new Map(
    shared.flatMap(([, namesakes], at) => tellApart([...namesakes], answers[at]?.data)),
  );
  return people.map((person) => {
    const sport = details.get(person.id);
    return sport === undefined ? person : { ...person, phone: '', sport };
  });
}

/** Which facts may be said: the sport, the team, the phone number. */
const SAID = [[0], [0, 1], [0, 2], [0, 1, 2]];

/**
 * What is said of each, in as few words as tell them all apart. Ids may be of another kind in the register: only where it
 * has every one of them are they the same people.
 */
function tellApart(ids: readonly string[], users: readonly SystemUser[] | null = []): [string, string][] {
  const found = ids.flatMap((id) => users?.find((user) => user.id === id) ?? []);
  if (found.length < ids.length) return [];
  const texts = SAID.map((facts) =>
    found.map(({ sports, teams, phone }) => {
      const words = facts.flatMap((fact) => [sports, teams, phone][fact] || []);
      // "Swimming Academy" says the sport too.
      return inOneLine(words.filter((word) => !words.some((other) => other.startsWith(`${word} `))));
    }),
  );
  const telling =
    texts.find((said) => !said.includes('') && new Set(said).size === ids.length) ?? texts.at(-1);
  return ids.map((id, index) => [id, telling?.[index] ?? '']);
}
