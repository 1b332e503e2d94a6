// What start and test need before anything is installed: plain Node, no packages.
const {execFileSync, spawnSync} = require('node:child_process');
const {accessSync, constants, existsSync, readFileSync} = require('node:fs');
const path = require('node:path');

const root = path.resolve(__dirname, '../..');

/** Ends with a sentence for the reader instead of a stack trace. */
const giveUp = message => {
  console.error(`\n${message}`);
  process.exit(1);
};

const readLock = file => {
  try {
    return JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;
  } catch {
    return {};
  }
};

/** Compares what the lock file wants with what npm noted as installed. */
const arePackagesInstalled = () => {
  const installed = readLock('node_modules/.package-lock.json');
  return Object.entries(readLock('package-lock.json')).every(
    ([name, wanted]) => !name || wanted.optional || installed[name]?.version === wanted.version,
  );
};

const ensurePackages = () => {
  if (arePackagesInstalled()) {
    return;
  }
  console.log('Installing the packages (a minute or two, the first time only) ...');
  // On Windows npm is a script, which only a shell starts.
  const {status} = spawnSync('npm ci --loglevel=error', {cwd: root, stdio: 'inherit', shell: true});
  if (status !== 0) {
    giveUp('The packages could not be installed; npm says why above.');
  }
};

const isProgram = file => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** Below the folders that Windows has for the programs of all users and of one. */
const windowsBrowsers = [
  'Google/Chrome/Application/chrome.exe',
  'Chromium/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
];
const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser named in TAVLORA_CHROMIUM, else the first one found; undefined when there is none. */
const findBrowser = () => {
  const named = process.env.TAVLORA_CHROMIUM;
  if (named) {
    return isProgram(named)
      ? named
      : giveUp(`TAVLORA_CHROMIUM names ${named}, which is no program.`);
  }
  const {PATH = '', ProgramFiles, 'ProgramFiles(x86)': olderPrograms, LOCALAPPDATA} = process.env;
  const programFolders = [ProgramFiles, olderPrograms, LOCALAPPDATA].filter(Boolean);
  const below = (folders, names) =>
    names.flatMap(name => folders.map(folder => path.join(folder, name)));
  return [
    ...below(programFolders, windowsBrowsers),
    ...below(PATH.split(path.delimiter), browserNames),
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  ].find(isProgram);
};

const ensureBrowser = () => {
  const mayInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (!findBrowser() && mayInstall) {
    console.log('Installing Chromium (the first time only) ...');
    const apt = args =>
      execFileSync('apt-get', ['-qq', ...args], {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: {...process.env, DEBIAN_FRONTEND: 'noninteractive'},
      });
    try {
      apt(['update']);
      apt(['install', '-y', '--no-install-recommends', 'chromium', 'fonts-dejavu-core']);
    } catch {
      // The check below says what to do.
    }
  }
  return (
    findBrowser() ??
    giveUp(
      'This needs a browser: install Chromium or Google Chrome, or name one in TAVLORA_CHROMIUM.',
    )
  );
};

module.exports = {root, giveUp, ensurePackages, findBrowser, ensureBrowser};
