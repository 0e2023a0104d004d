type Load = (path: string | string[]) => Promise<unknown>;
const bundler = globalThis as { __loadBundleAsync?: Load };
const load = bundler.__loadBundleAsync;

// The web build names several scripts where a screen needs what it shares with others: see scripts/firstLoad.js.
if (load) bundler.__loadBundleAsync = (path) => Promise.all([path].flat().map(load));

export {};
