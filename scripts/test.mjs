// `npm test`: every check, from a fresh checkout with only Node.
// `npm test -- --only types,lint,unit,journeys` runs some of them.
import {mkdirSync, readFileSync, rmSync} from 'node:fs';
import path from 'node:path';
import {parseArgs} from 'node:util';

import {startCommand, stopWithParent} from './support/processes.js';
import {ensureBrowser, ensurePackages, root} from './support/project.js';
import {webBuild} from './support/webBuild.js';

const {values} = parseArgs({
  options: {only: {type: 'string', default: 'types,lint,unit,journeys'}},
});
const wanted = values.only.split(',');

ensurePackages();
stopWithParent();

const results = path.join(root, '.build', 'results');
rmSync(results, {recursive: true, force: true});
mkdirSync(results, {recursive: true});
const reportOf = name => path.join(results, `${name}.json`);
const jest = (name, ...args) => [
  'jest/bin/jest.js',
  '--json',
  '--outputFile',
  reportOf(name),
  ...args,
];

const failed = [];

/** Its output is shown as one block when it has ended. */
const run = (name, title, [file, ...args]) =>
  new Promise(resolve => {
    if (!wanted.includes(name)) {
      return resolve();
    }
    const begun = Date.now();
    // Jest's report for people goes to the error output; its standard output is for programs.
    const isJest = file.startsWith('jest/');
    const child = startCommand(file, args, {
      stdio: ['ignore', isJest ? 'ignore' : 'pipe', 'pipe'],
      env: {...process.env, ...(process.stdout.isTTY && {FORCE_COLOR: '1'})},
    });
    let output = '';
    child.stdout?.on('data', text => (output += text));
    child.stderr.on('data', text => (output += text));
    child.on('close', code => {
      const seconds = Math.round((Date.now() - begun) / 1000);
      console.log(
        `\n=== ${title}: ${code === 0 ? 'passed' : 'FAILED'} (${seconds} s) ===\n${output}`.trimEnd(),
      );
      if (code !== 0) {
        failed.push(title);
      }
      resolve();
    });
  });

const checks = [
  run('types', 'Type check', ['typescript/bin/tsc', '--noEmit']),
  run('lint', 'Linter', ['eslint/bin/eslint.js', '.', '--max-warnings', '0']),
  run('unit', 'Tests', jest('unit')),
];
if (wanted.includes('journeys')) {
  ensureBrowser();
  // The app is built meanwhile; the journeys tell if that fails. They run last, so that nothing slows them.
  await Promise.allSettled([...checks, webBuild({isDev: true})]);
}
await Promise.all(checks);
await run('journeys', 'Journeys', jest('journeys', '--config', 'e2e/jest.config.js'));

const count = {passed: 0, failed: 0};
const tested = ['unit', 'journeys'].filter(each => wanted.includes(each));
for (const name of tested) {
  try {
    const report = JSON.parse(readFileSync(reportOf(name), 'utf8'));
    count.passed += report.numPassedTests;
    count.failed += report.numFailedTests + report.numRuntimeErrorTestSuites;
  } catch {
    count.failed += 1; // it broke down before its report
  }
}
console.log(failed.length ? `\nFailed: ${failed.join(', ')}` : '\nEverything passed.');
if (tested.length) {
  console.log(`${count.passed} passed, ${count.failed} failed`);
}
process.exit(failed.length ? 1 : 0);
