import { spawn } from 'node:child_process';
import path from 'node:path';

/** In a process of its own: the test runner can't load the script, which is a module. */
function host(folder: string) {
  const script = path.join(__dirname, '..', 'scripts', 'serve-web.mjs');
  const server = spawn(process.execPath, [script, path.join(__dirname, '..', 'dist', folder), '0'], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  return new Promise<{ address: string; stop: () => void }>((resolve, reject) => {
    server.stdout.once('data', (line) =>
      resolve({ address: String(line).trim(), stop: () => server.kill() }),
    );
    server.once('exit', () => reject(new Error(`No web host for dist/${folder}`)));
  });
}

/** Serves the two builds for the whole run: the app and the gallery of the kit. */
export default async function hostBuilds() {
  const app = await host('test-web');
  const gallery = await host('test-gallery');
  process.env.APP_ADDRESS = app.address;
  process.env.GALLERY_ADDRESS = gallery.address;
  return () => {
    app.stop();
    gallery.stop();
  };
}
