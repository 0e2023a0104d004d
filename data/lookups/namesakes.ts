import { useQueries } from '@tanstack/react-query';

import { mayPass } from '@/core/server/api';
import { inOrder } from '@/core/server/inOrder';
import { afterTyping, useMayRead } from '@/data/shared/hooks';
import { idsOf } from '@/data/shared/options';
import type { Person } from '@/data/shared/options';
import { getSystemUsers } from '@/data/users/calls';
import type { SystemUser } from '@/data/users/records';
import { inOneLine } from '@/i18n/inOneLine';

/** With how many people a list begins, before it is narrowed by typing. */
const FIRST_SHOWN = 20;

/** All who share a name with one of those named by their ids. */
export function namesakesOf<Row extends Person>(
  people: readonly Row[],
  some: readonly { id: string }[],
): Row[] {
  const ids = new Set(idsOf(some));
  const names = new Set(people.flatMap(({ id, name }) => (ids.has(id) ? name : [])));
  return people.filter(({ name }) => names.has(name));
}

/** The beginning of a list, with all their namesakes: the last of many can't be found by typing more. */
export const firstOf = <Row extends Person>(people: readonly Row[]): Row[] =>
  namesakesOf(people, people.slice(0, FIRST_SHOWN));

const REGISTER = 'register';

/**
 * People, of whom the namesakes among those shown bear what the club's register knows of them. It is asked for one name
 * after the other, in the order of those shown, and left alone once it has refused: then they are counted.
 */
export function useNamesakeFacts<Row extends Person>(
  people: readonly Row[],
  shown: readonly { id: string }[],
  role = '',
): Row[] {
  const mayRead = useMayRead();
  const names = new Map(people.map(({ id, name }) => [id, name]));
  const ids = new Map(
    shown.flatMap(({ id }) => names.get(id) ?? []).map((name) => [name, new Set<string>()]),
  );
  for (const { id, name } of people) ids.get(name)?.add(id);
  // A longer list is read by typing.
  const shared = [...ids].filter(([, namesakes]) => namesakes.size > 1).slice(0, FIRST_SHOWN);

  const closed = [REGISTER, role];
  const answers = useQueries({
    queries: shared.map(([name]) => ({
      queryKey: [REGISTER, role, name],
      queryFn: ({ client, signal }) =>
        afterTyping(name, () =>
          inOrder(REGISTER, async () => {
            if (client.getQueryData(closed)) return null;
            const users = await getSystemUsers({ search: name, userType: role, size: 200 }, signal).catch(
              (failure) => {
                if (signal.aborted || mayPass(failure)) throw failure;
                client.setQueryData(closed, true);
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
    const detail = details.get(person.id);
    return detail === undefined ? person : { ...person, detail };
  });
}

/** Which facts may be said: the sport, the team, the phone number. */
const SAID = [[0], [1], [2], [0, 1, 2]];

/**
 * What is said of each, in as few words as tell them all apart. Ids may be of another kind in the register: a single one
 * that it has could be somebody else's.
 */
function tellApart(ids: readonly string[], users: readonly SystemUser[] | null = []): [string, string][] {
  const found = ids.flatMap((id) => users?.find((user) => user.id === id) ?? []);
  if (found.length < 2) return [];
  const texts = SAID.map((facts) =>
    found.map(({ sports, teams, phone }) => {
      const words = facts.flatMap((fact) => [sports, teams, phone][fact] || []);
      // "Swimming Academy" says the sport too.
      return inOneLine(words.filter((word) => !words.some((other) => other.startsWith(`${word} `))));
    }),
  );
  const telling =
    texts.find((said) => !said.includes('') && new Set(said).size === found.length) ?? texts.at(-1);
  return found.map(({ id }, index) => [id, telling?.[index] ?? '']);
}
