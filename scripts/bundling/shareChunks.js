/**
 * Expo puts every module that two lazily imported screens share into one file and loads it before
 * the first screen, so start-up would grow with every screen that is built. Here those modules go
 * into several files instead, and an import loads just the ones that it needs.
 */
const path = require('node:path');

const chunkNames = require('@expo/metro-config/build/serializer/computeChunkFilenames');
const {Chunk} = require('@expo/metro-config/build/serializer/serializeChunks');

const {embedPictures} = require('./embedPictures');

/** One more file is worth this many bytes that a screen loads in vain. */
const fileWorth = 16 * 1024;

/** These two open together. */
const isHome = file => /[\\/](MainDrawer|Dashboard|readStored)\.tsx?$/.test(file);

/** The app opens with one of these, so what they load holds nothing that they don't need. */
const isFirstScreen = file => isHome(file) || /[\\/]SchoolCode\.tsx$/.test(file);

const isLazy = dependency => dependency.data.data.asyncType != null;
const isWorker = dependency => dependency.data.data.asyncType === 'worker';

/** A module with everything it imports directly, and so on. */
const modulesOf = (start, graph) => {
  const found = new Set();
  const open = [start];
  while (open.length) {
    const module = graph.dependencies.get(open.pop());
    if (module && !found.has(module)) {
      found.add(module);
      for (const dependency of module.dependencies.values()) {
        if (dependency.absolutePath && !isLazy(dependency)) {
          open.push(dependency.absolutePath);
        }
      }
    }
  }
  return found;
};

const lazyImports = graph => {
  const all = [...graph.dependencies.values()].flatMap(module => [...module.dependencies.values()]);
  return new Set(
    all
      .filter(each => each.absolutePath && isLazy(each) && !isWorker(each))
      .map(each => each.absolutePath),
  );
};

const sizeOf = module => module.output.reduce((sum, {data}) => sum + (data.code?.length ?? 0), 0);

/** What is saved by joining two groups: requests, less the bytes that some importers don't need. */
const gain = (a, b) => {
  const onlyOne = user => a.users.has(user) !== b.users.has(user);
  if ([...a.users, ...b.users].some(user => isFirstScreen(user) && onlyOne(user))) {
    return 0;
  }
  const both = [...a.users].filter(user => b.users.has(user)).length;
  return both * fileWorth - a.size * (b.users.size - both) - b.size * (a.users.size - both);
};

const join = (a, b) => ({
  modules: [...a.modules, ...b.modules],
  users: new Set([...a.users, ...b.users]),
  size: a.size + b.size,
});

/** Modules with the same importers belong together; then groups are joined while that saves. */
const groupModules = (shared, needs) => {
  const groups = new Map();
  for (const module of shared) {
    const all = [...needs.keys()].filter(start => needs.get(start).has(module));
    const opensHome = all.some(isHome);
    const first = [...needs.keys()].filter(start =>
      isHome(start) ? opensHome : isFirstScreen(start) && all.includes(start),
    );
    const users = first.length ? first : all;
    const key = users.join('\n');
    const group = groups.get(key) ?? {modules: [], users: new Set(users), size: 0};
    group.modules.push(module);
    group.size += sizeOf(module);
    groups.set(key, group);
  }
  const open = [...groups.values()].sort((a, b) => b.users.size - a.users.size || b.size - a.size);
  const done = [];
  while (open.length) {
    let group = open.shift();
    for (;;) {
      const gains = open.map(other => gain(group, other));
      const best = gains.indexOf(Math.max(...gains));
      if (!(gains[best] > 0)) {
        break;
      }
      group = join(group, ...open.splice(best, 1));
    }
    done.push(group);
  }
  return done;
};

const shareChunks = ({chunks, chunksByPath}) => {
  const common = [...chunks].find(chunk => chunk.name === '/__common.js');
  if (!common) {
    return;
  }
  const {graph, options} = common;
  const needs = new Map([...lazyImports(graph)].map(start => [start, modulesOf(start, graph)]));

  chunks.delete(common);
  for (const chunk of chunks) {
    chunk.requiredChunks.delete(common);
  }
  const move = (modules, chunk) =>
    modules.forEach(module => {
      chunk.deps.add(module);
      chunksByPath.set(module.path, chunk);
    });
  const entry = [...chunks].find(chunk => chunk.isEntry && !chunk.isAsync);
  const firstScreens = [...needs.keys()].filter(isFirstScreen);
  groupModules(common.deps, needs).forEach(({modules, users}, index) => {
    if (firstScreens.every(start => users.has(start))) {
      move(modules, entry); // needed with whatever the app opens
      return;
    }
    const chunk = new Chunk(`/${index}.js`, [], graph, options, true, true);
    common.requiredChunks.forEach(required => chunk.requiredChunks.add(required));
    chunks.add(chunk);
    move(modules, chunk);
    if ([...users].every(isHome)) {
      for (const start of users) {
        const own = chunksByPath.get(start);
        chunks.delete(own);
        move(own.deps, chunk);
      }
    }
  });

  const chunksFor = new Map(
    [...needs].map(([start, modules]) => {
      const found = new Set([...modules].map(module => chunksByPath.get(module.path)));
      return [start, [...found].filter(chunk => chunk?.isAsync)];
    }),
  );
  const lazyImportsOf = chunk => {
    const all = [...chunk.deps].flatMap(module => [...module.dependencies.values()]);
    return all.map(each => each.absolutePath).filter(start => needs.has(start));
  };
  for (const chunk of chunks) {
    const standardPaths = chunk.getComputedPathsForAsyncDependencies;
    const standardName = chunk.getFilename;
    // The first file names all others, so their names are kept short.
    chunk.getFilename = source =>
      standardName.call(chunk, source).replace(/(?<=-\w{10})\w{22}\.js$/, '.js');
    // A file's name has to change with the names of the files that it may load.
    chunk.getAsyncChunkTargets = () =>
      new Set(lazyImportsOf(chunk).flatMap(start => chunksFor.get(start)));
    chunk.getComputedPathsForAsyncDependencies = (byPath, filenames) => {
      const paths = standardPaths.call(chunk, byPath, filenames);
      for (const start of Object.keys(paths ?? {}).filter(file => needs.has(file))) {
        const others = chunksFor.get(start).filter(each => each !== byPath.get(start));
        paths[start] = [paths[start], ...others.map(each => path.basename(filenames.get(each)))];
      }
      return paths;
    };
  }
};

/** Called once by metro.config.js; the development server and phone bundles have no such file. */
const withSharedChunks = config => {
  const {precomputeChunkFilenames} = chunkNames;
  chunkNames.precomputeChunkFilenames = build => {
    embedPictures(build.chunks);
    shareChunks(build);
    return precomputeChunkFilenames(build);
  };
  config.transformer.asyncRequireModulePath = './scripts/bundling/importLazily.js';
  return config;
};

module.exports = {withSharedChunks};
