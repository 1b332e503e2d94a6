const {spawn, spawnSync} = require('node:child_process');
const {createServer} = require('node:net');
const path = require('node:path');

const {root} = require('./project');

const isWindows = process.platform === 'win32';

const children = new Set();

/** A command of an installed package, run by this Node. `stopAll` ends it with all that it started. */
const startCommand = (file, args, options = {}) => {
  const child = spawn(process.execPath, [path.join(root, 'node_modules', file), ...args], {
    cwd: root,
    detached: !isWindows, // there it would only open a window
    ...options,
  });
  children.add(child);
  child.on('exit', () => children.delete(child));
  return child;
};

const stopAll = () => {
  for (const child of children) {
    try {
      if (isWindows) {
        spawnSync('taskkill', ['/pid', String(child.pid), '/t', '/f']);
      } else {
        process.kill(-child.pid, 'SIGTERM');
      }
    } catch {
      // It has just ended by itself.
    }
  }
};

const stopWithParent = () => {
  process.on('exit', stopAll);
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.on(signal, () => process.exit(signal === 'SIGINT' ? 130 : 143));
  }
};

const isFree = port =>
  new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });

/** The wanted port, or the next one that nobody uses. */
const freePort = async (wanted, taken = []) => {
  for (let port = wanted; port < wanted + 200; port++) {
    if (!taken.includes(port) && (await isFree(port))) {
      return port;
    }
  }
  throw new Error(`No free port from ${wanted} on`);
};

module.exports = {startCommand, stopAll, stopWithParent, freePort};
