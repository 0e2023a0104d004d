import { exportApp, install } from './prepare.mjs';

if (process.env.APP_ENV === 'production' && !process.env.API_URL) {
  console.error(
    'A production build needs the address of the club’s server: API_URL=https://… npm run build:web',
  );
  process.exit(1);
}
install();
const { code } = await exportApp('web', 'web');
process.exitCode = code;
