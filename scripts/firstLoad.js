const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

// Each route of a web build has a script of its own, but whatever two of them share would be loaded at the start:
// in the end nearly the whole app. Here the start gets what the first screens need, and the shared script comes
// along with the first route that needs it.

/** What somebody may see first, signed in or not. */
const FIRST = /\/app\/(_layout|\(tabs\)\/(_layout|index|more)|\(auth\)\/(_layout|landing))\.tsx$/;

const needsOf = (module) => [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);

/** Wraps the bundler's serializer: the first screens become a part of the start. */
exports.withFirstScreens = (serialize) => (entry, before, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform === 'web' && !dev) {
    for (const need of [...graph.dependencies.values()].flatMap(needsOf)) {
      if (FIRST.test(need.absolutePath)) need.data.data.asyncType = null;
    }
  }
  return serialize(entry, before, graph, options);
};

const { getAsyncChunkTargets, getComputedPathsForAsyncDependencies } = Chunk.prototype;

function sharedAmong(chunkByPath) {
  const shared = [...chunkByPath.values()].find(({ name }) => name === '/__common.js');
  if (shared) shared.isAsync = true;
  return shared;
}

const uses = (chunk, shared) =>
  chunk !== shared &&
  [...chunk.deps].flatMap(needsOf).some(({ absolutePath }) => shared.hasAbsolutePath(absolutePath));

Chunk.prototype.getAsyncChunkTargets = function (chunkByPath) {
  const shared = sharedAmong(chunkByPath);
  const targets = getAsyncChunkTargets.call(this, chunkByPath);
  if (shared && [...targets].some((target) => uses(target, shared))) targets.add(shared);
  return targets;
};

Chunk.prototype.getComputedPathsForAsyncDependencies = function (chunkByPath, filenames) {
  const shared = sharedAmong(chunkByPath);
  const paths = getComputedPathsForAsyncDependencies.call(this, chunkByPath, filenames);
  for (const [module, path] of Object.entries(shared && paths ? paths : {})) {
    // `platform/scripts` loads both.
    if (uses(chunkByPath.get(module), shared)) paths[module] = [`/${filenames.get(shared)}`, path];
  }
  return paths;
};
