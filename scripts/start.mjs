import { spawn } from 'node:child_process';
import path from 'node:path';

import { install, root } from './prepare.mjs';

install();
const { PORT = '8081', CLUB_PORT = '4010' } = process.env;
const run = (program, args, env) =>
  spawn(path.join(root, 'node_modules', '.bin', program), args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: 'inherit',
  });

const club = run('tsx', ['club-server/main.ts'], { PORT: CLUB_PORT });
const app = run('expo', ['start', '--offline', '--port', PORT], {
  API_URL: process.env.API_URL ?? `http://localhost:${CLUB_PORT}`,
});
console.log(`Open http://localhost:${PORT} once the app is ready.`);

const stop = () => {
  club.kill();
  app.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
for (const child of [club, app]) {
  child.on('exit', (code) => {
    stop();
    process.exitCode ||= code ?? 0;
  });
}
