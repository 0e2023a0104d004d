import { middle } from './phone.mjs';
import { openUnwatched } from './unwatched.mjs';

/** Milliseconds for the work below on the machine that the limits were set on, while it did nothing else. */
export const USUAL = 420;

/** Runs in the page: reads a sheet of players and days, builds it and shows it, as screens of the app do. */
async function showSheet() {
  const start = performance.now();
  const days = Array.from({ length: 30 }, (_, day) => ({ day, mark: day % 4 }));
  const answer = JSON.stringify(Array.from({ length: 40 }, (_, id) => ({ id, name: `Player ${id}`, days })));
  const find = (id) => JSON.parse(answer).find((player) => player.id === id);
  for (let id = 0; id < 40; id++) {
    const { name, days } = find(id);
    const row = document.body.appendChild(document.createElement('div'));
    row.style.display = 'flex';
    for (const { day, mark } of days) {
      const cell = row.appendChild(document.createElement('div'));
      cell.setAttribute('aria-label', `${name}, ${day}`);
      Object.assign(cell.style, { flex: '1', padding: '4px', opacity: 1 - mark / 10 });
      cell.appendChild(document.createElement('span')).textContent = day;
    }
  }
  await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
  return performance.now() - start;
}

/** Each time in a new page, as the app's screens are new when they are measured. */
export async function timeWork(program) {
  const times = [];
  while (times.length < 5) {
    const page = await openUnwatched(program);
    times.push(await page.run(showSheet));
    await page.close();
  }
  return middle(times);
}
