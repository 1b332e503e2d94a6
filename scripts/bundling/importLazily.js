// What `import()` becomes. A browser build lists the files that an imported module needs (see
// shareChunks.js): all of them arrive before any of its code runs.
const importModule = require('expo/internal/async-require-module');

const load = file => globalThis.__loadBundleAsync(file);

const importLazily = (id, paths, name) => {
  const files = paths?.[id];
  if (!Array.isArray(files)) {
    return importModule(id, paths, name);
  }
  const [first, ...others] = files;
  const folder = first.slice(0, first.lastIndexOf('/') + 1);
  return Promise.all([load(first), ...others.map(file => load(folder + file))]).then(() =>
    importModule(id, null, name),
  );
};

module.exports = Object.assign(importLazily, importModule);
