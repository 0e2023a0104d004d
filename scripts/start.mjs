import { spawn } from 'node:child_process';
import path from 'node:path';

import { install, root } from './prepare.mjs';

install();
const bin = (name) => path.join(root, 'node_modules', '.bin', name);
const clubEnv = { ...process.env, PORT: process.env.CLUB_PORT ?? '4010' };
const club = spawn(bin('tsx'), ['club-server/main.ts'], { cwd: root, env: clubEnv, stdio: 'inherit' });
const app = spawn(bin('expo'), ['start', '--offline', '--port', process.env.PORT ?? '8081'], {
  cwd: root,
  stdio: 'inherit',
});
console.log(`Open http://localhost:${process.env.PORT ?? '8081'} once the app is ready.`);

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
