// Measures the production web build as a modest phone would feel it.
import { chromium } from '@playwright/test';
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';

import { openPhone, takePhoto } from './bench/phone.mjs';
import { measureFirstTap, measureFirstVisit, measureHome, measureLanding } from './bench/start.mjs';
import { measureMemory, measureNews, measureRegister, measureSheet, measureTabs } from './bench/use.mjs';
import { browser, exportApp, install, root } from './prepare.mjs';
import { serveWeb } from './serve-web.mjs';

const targets = {
  'script of the first screen, compressed': '600 KB',
  'colours and crest of the club': '0.5 s',
  'first screen drawn': '2.5 s',
  'the form after a tap on Sign in': '0.8 s',
  'the app behind the form: first visit': '1.5 s',
  'the app behind the form: return': '0.65 s',
  'longest block at start': '200 ms',
  'landing screen for who comes back': '0.47 s',
  'home with a kept session': '1 s',
  'tab switch': '200 ms',
  'attendance sheet opened, 40 players × a month': '300 ms',
  'a tap’s first visible answer: a player is marked': '100 ms',
  'longest frame while the register scrolls': '50 ms',
  'frames with a row still to be drawn: register': '0 frames',
  'longest frame while the news scrolls': '50 ms',
  'frames with a row still to be drawn: news': '0 frames',
  'memory after visiting every screen': '60 MB',
};
const table = Object.fromEntries(
  Object.entries(targets).map(([name, target]) => [name, { measured: 'not measured', target }]),
);

function report(name, value) {
  const [most, unit] = targets[name].split(' ');
  const measured = value.toFixed(unit === 's' ? 2 : 0);
  const met = Number(measured) <= Number(most) ? 'yes' : 'no';
  table[name] = { measured: `${measured} ${unit}`, target: targets[name], met };
}

install();
const built = await exportApp('web', 'bench-web', { API_URL: 'http://club.test' }, { quiet: true });
if (built.code) throw new Error(built.output);

const club = spawn(path.join(root, 'node_modules', '.bin', 'tsx'), ['club-server/main.ts'], {
  cwd: root,
  env: { ...process.env, PORT: '0' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
const [clubAddress] = /http:\S+\d/.exec(await once(club.stdout, 'data'));
const host = await serveWeb('dist/bench-web');
const address = `http://localhost:${host.address().port}/`;
const program = await chromium.launch({
  executablePath: browser(),
  args: [`--host-resolver-rules=MAP club.test 127.0.0.1:${new URL(clubAddress).port}`],
});

let token = '';
async function ask(call, body) {
  const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) };
  const request = body && { method: 'POST', body: JSON.stringify(body) };
  const answer = await fetch(`${clubAddress}${call}`, { headers, ...request });
  if (!answer.ok) throw new Error(`${call}: ${await answer.text()}`);
  return answer.json();
}

/** What one can't measure doesn't keep the others from it. */
async function measure(tasks, given) {
  for (const task of tasks) {
    await task(given).catch(({ message }) => console.warn(`${task.name}: ${message}`));
  }
}

const account = { email: 'admin@club.example', password: 'Club1234', device_fingerprint: '0'.repeat(32) };
try {
  token = (await ask('/user-generals/login/', account)).access;
  const profile = JSON.stringify({ user: await ask('/user-generals/profile/') });
  const session = { 'maltrevo.auth.token': token, 'app-auth': profile };
  const starts = [measureFirstVisit, measureFirstTap, measureLanding, measureHome];
  await measure(starts, { program, address, session, report });
  const photo = await takePhoto(program, `${clubAddress}/pictures/scene/1.svg`);
  const another = () => openPhone(program, address, session, photo);
  const phone = await another();
  const uses = [measureTabs, measureSheet, measureRegister, measureNews, measureMemory];
  await measure(uses, { ...phone, another, ask, report });
} catch (error) {
  console.warn(error.message);
} finally {
  console.table(table);
  await program.close();
  host.close();
  club.kill();
}
