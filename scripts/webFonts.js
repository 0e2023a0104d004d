const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const subsetFont = require('subset-font');

const folder = path.join(process.cwd(), 'node_modules', '.cache', 'web-fonts');

/** In a web build fonts are packed as browsers like them: a third less to load, on any host. */
module.exports = async (asset) => {
  const isForWeb = asset.httpServerLocation.includes('?export_path=');
  if (!isForWeb || !['otf', 'ttf'].includes(asset.type)) return asset;
  const packed = path.join(folder, `${asset.hash}.woff2`);
  if (!existsSync(packed)) {
    mkdirSync(folder, { recursive: true });
    const font = readFileSync(asset.files[0]);
    writeFileSync(packed, await subsetFont(font, null, { keepAllGlyphs: true, targetFormat: 'woff2' }));
  }
  return { ...asset, type: 'woff2', files: [packed] };
};
