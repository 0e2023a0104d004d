import { exportApp, install } from './prepare.mjs';

install();
const { code } = await exportApp('web', 'web');
process.exitCode = code;
