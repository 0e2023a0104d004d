import { exportApp, install } from './prepare.mjs';

install();
const platforms = ['android', 'ios', 'web'];
for (const platform of platforms) {
  const { code, output } = await exportApp(platform, `export-${platform}`, {}, { quiet: true });
  console.log(code ? `${platform}: failed\n${output}` : `${platform}: exported`);
  if (code) process.exitCode = 1;
}
