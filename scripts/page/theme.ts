import Module from 'node:module';
import path from 'node:path';

// Lets the app's theme be read without a bundler. A picture or a font is then the path of its file.

interface Loader {
  _extensions: Record<string, (module: { exports: unknown }, file: string) => void>;
  _load: (name: string, ...rest: unknown[]) => unknown;
}
const loader = Module as unknown as Loader;

for (const type of ['.png', '.otf', '.ttf']) {
  loader._extensions[type] = (module, file) => {
    module.exports = path.relative(process.cwd(), file);
  };
}

const standIns: Record<string, unknown> = {
  'react-native': { Platform: { OS: 'web' } },
  'expo-constants': {},
};
const { _load: load } = loader;
loader._load = (name, ...rest) => standIns[name] ?? load(name, ...rest);
