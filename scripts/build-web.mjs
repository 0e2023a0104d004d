import { existsSync } from 'node:fs';

import { exportApp, install, root } from './prepare.mjs';

install();
const { code } = await exportApp('web', 'web');
process.exitCode = code;

const settings = `${root}/.env`;
if (existsSync(settings)) process.loadEnvFile(settings);
if (!code && !process.env.API_URL) {
  console.warn('\nWithout an API_URL in .env this site looks for the club on its visitor’s own machine.');
}
