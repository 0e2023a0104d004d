import { addDays } from '../dates';
import type { Person } from './people';
import { between, pick } from './random';

/** What a player's status says who can't train. */
const injured = 2;

export const isInjured = ({ statuses }: Person) => statuses.includes(injured);

const names = ['Ankle sprain', 'Hamstring strain', 'Bruised knee', 'Wrist sprain', 'Sore shoulder'];

/** What a player has been through, the latest first. Whoever can't train has one that is still healing. */
export function injuriesOf(player: Person, today: string) {
  const count = isInjured(player) ? 1 + between(0, 2, player.id, 201) : between(0, 2, player.id, 231);
  return Array.from({ length: count }, (_, index) => {
    const ongoing = index === 0 && isInjured(player);
    return {
      id: player.id * 10 + index,
      name: pick(names, player.id, index, 203),
      status: ongoing ? 'In therapy' : 'Recovered',
      date: addDays(today, -12 - index * 140 - between(0, 60, player.id, index, 204)),
      recovery_progress: ongoing ? between(20, 85, player.id, 205) : 100,
      ongoing,
    };
  });
}
