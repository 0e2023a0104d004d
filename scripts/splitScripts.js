const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');
const fileNames = require('@expo/metro-config/build/serializer/computeChunkFilenames');

// A web build has a script for each screen, but whatever two of them share the bundler puts into one more, for which
// everybody waits: in the end nearly the whole app. Here what is shared lies with those who share it.
// The bundler has no setting for this yet. From Expo SDK 58 on it has one, `experiments.chunking`, and other files: then
// that setting takes the place of this module.

/** A part of the first script: what a visitor sees, and the layouts, which the router asks for in any case. */
const START = /\/app\/(.*_layout|\(auth\)\/landing)\.tsx$/;
/** What the app says before an area opens is in the first texts: see `i18n/translator`. */
const TABS = /\/app\/\(tabs\)\/(index|more)\.tsx$/;
const SIGN_IN = /\/app\/\(auth\)\//;
/** Home has one for each kind of user. They follow the tabs at once, so they don't wait for what areas share. */
const DASHBOARDS = /\/features\/home\/.*Dashboard\w*\.tsx$/;
const TEXTS = /\/i18n\//;

const needsOf = (module) => [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);
const comesLater = (need) => need.data.data.asyncType;

function areaOf(screen) {
  if (TABS.test(screen.path)) return 'tabs';
  if (SIGN_IN.test(screen.path)) return 'sign-in';
  if (DASHBOARDS.test(screen.path)) return 'dashboards';
  const paths = [screen.path, ...needsOf(screen).map(({ absolutePath }) => absolutePath)];
  return paths.map((path) => /\/features\/([^/]+)\//.exec(path)?.[1]).find(Boolean) ?? 'shell';
}

/** The name of the script that holds what these screens share. */
function scriptFor(screens) {
  const areas = new Set(screens.map(areaOf));
  const atHome = areas.has('tabs') || areas.has('dashboards');
  if (areas.has('sign-in') && atHome) return 'start';
  if (areas.has('tabs')) return 'tabs';
  if (areas.has('sign-in')) return areas.size > 1 ? 'forms' : 'sign-in';
  if (screens.length === 1) return screens[0].path;
  if (areas.has('dashboards')) return 'dashboards';
  return areas.size > 1 ? 'common' : [...areas][0];
}

/** The modules of a screen, but for those that came with the start. */
function modulesOf(screen, start) {
  const modules = new Set();
  const add = (module) => {
    if (!module || modules.has(module) || start.deps.has(module)) return;
    modules.add(module);
    for (const need of needsOf(module)) {
      if (!comesLater(need)) add(start.graph.dependencies.get(need.absolutePath));
    }
  };
  add(screen);
  return modules;
}

/** Deals the modules out anew, and gives back which scripts each screen needs, by its path. */
function regroup(chunks, chunkOf) {
  const start = [...chunks].find(({ isEntry }) => isEntry);
  const old = [...chunks].filter(({ isAsync, name }) => isAsync || name === '/__common.js');
  const screens = old
    .flatMap(({ isAsync, entries }) => (isAsync ? [...entries] : []))
    .map((screen) => ({ ...screen, modules: modulesOf(screen, start) }));
  for (const chunk of old) {
    chunks.delete(chunk);
    start.requiredChunks.delete(chunk);
  }

  const scripts = { start };
  for (const module of new Set(screens.flatMap(({ modules }) => [...modules]))) {
    const name = scriptFor(screens.filter(({ modules }) => modules.has(module)));
    const script = (scripts[name] ??= new Chunk(name, [], start.graph, start.options, true));
    script.deps.add(module);
    chunkOf.set(module.path, script);
    chunks.add(script);
  }
  return new Map(
    screens.map(({ path, modules }) => {
      const own = chunkOf.get(path);
      const needed = new Set([...modules].map((module) => chunkOf.get(module.path)));
      return [path, [...needed].filter((script) => script !== start && script !== own).concat(own)];
    }),
  );
}

/** Puts a function in place of the bundler's own. */
function replace(owner, name, by) {
  if (!owner[name])
    throw new Error(`scripts/splitScripts.js replaces ${name}, which the bundler no longer has`);
  owner[name] = by;
}

/** What `platform/scripts` loads for a screen. The screen's own script comes last. */
function tellNeeds(chunk, scriptsFor) {
  const screens = [...chunk.deps]
    .flatMap(needsOf)
    .filter((need) => comesLater(need) && scriptsFor.has(need.absolutePath))
    .map(({ absolutePath }) => absolutePath);
  const filesFor = (path, files) => {
    const scripts = scriptsFor.get(path).map((script) => `/${files.get(script)}`);
    const isFirst = [TABS, SIGN_IN, DASHBOARDS, TEXTS].some((form) => form.test(path));
    return isFirst ? scripts : ['texts', ...scripts];
  };
  replace(chunk, 'getAsyncChunkTargets', () => new Set(screens.flatMap((path) => scriptsFor.get(path))));
  replace(chunk, 'getComputedPathsForAsyncDependencies', (_, files) =>
    Object.fromEntries(screens.map((path) => [path, filesFor(path, files)])),
  );
}

const { precomputeChunkFilenames } = fileNames;
replace(fileNames, 'precomputeChunkFilenames', (given) => {
  const { chunks, chunksByPath } = given;
  if ([...chunks].some(({ isAsync }) => isAsync)) {
    const scriptsFor = regroup(chunks, chunksByPath);
    for (const chunk of chunks) tellNeeds(chunk, scriptsFor);
  }
  return precomputeChunkFilenames(given);
});

/** What a visitor sees becomes a part of the start. */
exports.joinStart = ({ dependencies }) => {
  for (const need of [...dependencies.values()].flatMap(needsOf)) {
    if (START.test(need.absolutePath)) need.data.data.asyncType = null;
  }
};
