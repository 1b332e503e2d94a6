// Browser builds of the app under .build/, made anew only when something they hold has changed.
const {execFile} = require('node:child_process');
const {createHash} = require('node:crypto');
const {
  existsSync,
  mkdirSync,
  readdirSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} = require('node:fs');
const path = require('node:path');

const {root} = require('./project');

const ingredients = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/bundling',
  // where Expo finds settings
  ...['', '.local', '.production', '.production.local'].map(more => `.env${more}`),
];
/** These say what runs a build, not what it holds. */
const aboutRuns = ['TAVLORA_APP_URL', 'TAVLORA_APP_IS_BUILT', 'TAVLORA_CHROMIUM'];

const buildSettings = () =>
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('TAVLORA_') && !aboutRuns.includes(name))
    .map(setting => setting.join('='))
    .sort();
const keepFor = 30 * 60 * 1000;

const fileMarks = file => {
  const facts = statSync(file, {throwIfNoEntry: false});
  if (!facts?.isDirectory()) {
    return [`${file} ${facts?.size} ${facts?.mtimeMs}`];
  }
  return readdirSync(file)
    .sort()
    .flatMap(name => fileMarks(path.join(file, name)));
};

const removeOldBuilds = folder => {
  for (const name of readdirSync(folder)) {
    const build = path.join(folder, name);
    if (Date.now() - statSync(build).mtimeMs > keepFor) {
      rmSync(build, {recursive: true, force: true});
    }
  }
};

/** `npx expo export` for the browser into `output`; `env` decides the build's settings. */
const exportWeb = (output, env = {}, cwd = root) =>
  new Promise((resolve, reject) => {
    const cli = path.join(root, 'node_modules/expo/bin/cli');
    const args = [cli, 'export', '--platform', 'web', '--output-dir', output];
    const settings = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env};
    execFile(
      process.execPath,
      args,
      {cwd, env: {...process.env, ...settings}, maxBuffer: 2 ** 26},
      (error, stdout, stderr) =>
        error
          ? reject(new Error(`The browser build failed.\n${stderr}\n${stdout}`))
          : resolve(output),
    );
  });

/** The folder of an up-to-date build; `isDev` adds what opens it at any screen. */
const webBuild = async ({isDev}) => {
  const builds = path.join(root, '.build', 'web');
  mkdirSync(builds, {recursive: true});
  const files = ingredients.flatMap(name => fileMarks(path.join(root, name)));
  const marks = [...files, ...buildSettings()].join('\n');
  const mark = createHash('sha1').update(marks).digest('hex').slice(0, 12);
  const folder = path.join(builds, `${isDev ? 'dev' : 'release'}-${mark}`);
  if (!existsSync(folder)) {
    const making = `${folder}.${process.pid}`;
    await exportWeb(making, {EXPO_PUBLIC_DEV_ENTRY: isDev ? '1' : ''});
    if (existsSync(folder)) {
      rmSync(making, {recursive: true}); // somebody else was quicker
    } else {
      renameSync(making, folder);
    }
  }
  utimesSync(folder, new Date(), new Date());
  removeOldBuilds(builds);
  return folder;
};

module.exports = {exportWeb, webBuild};
