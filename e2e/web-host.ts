import type { Server } from 'node:http';

import { serveWeb } from '../scripts/serve-web.mjs';

const address = (server: Server) => {
  const at = server.address();
  if (!at || typeof at === 'string') throw new Error('The web host has no port.');
  return `http://localhost:${at.port}`;
};

/** Serves the two builds for the whole run: the app and the gallery of the kit. */
export default async function hostBuilds() {
  const app = await serveWeb('dist/test-web');
  const gallery = await serveWeb('dist/test-gallery');
  process.env.APP_ADDRESS = address(app);
  process.env.GALLERY_ADDRESS = address(gallery);
  return () => {
    app.close();
    gallery.close();
  };
}
