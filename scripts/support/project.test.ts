/*
 * Checks the order in which findBrowser prefers Windows browsers, using empty executable files in
 * a temporary folder. Files stay from one case to the next, so the rows must keep their order:
 * Chrome beats the Edge already there, then ProgramFiles beats LOCALAPPDATA.
 */
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join} from 'node:path';

import {findBrowser} from './project';

const before = process.env;
const machine = mkdtempSync(join(tmpdir(), 'machine-'));
afterAll(() => {
  process.env = before;
  rmSync(machine, {recursive: true});
});

test.each([
  ['Edge, which Windows brings', 'ProgramFiles(x86)', 'Microsoft/Edge/Application/msedge.exe'],
  ['Chrome for one user', 'LOCALAPPDATA', 'Google/Chrome/Application/chrome.exe'],
  ['Chrome for all users', 'ProgramFiles', 'Google/Chrome/Application/chrome.exe'],
])('finds %s, and prefers it to those before', (_, setting, place) => {
  const folder = (name: string) => join(machine, name);
  // Replaced whole, so that a TAVLORA_CHROMIUM set on this machine can't decide the result.
  process.env = {
    ProgramFiles: folder('ProgramFiles'),
    'ProgramFiles(x86)': folder('ProgramFiles(x86)'),
    LOCALAPPDATA: folder('LOCALAPPDATA'),
  } as unknown as NodeJS.ProcessEnv;
  const browser = join(folder(setting), place);
  mkdirSync(dirname(browser), {recursive: true});
  writeFileSync(browser, '', {mode: 0o755});
  expect(findBrowser()).toBe(browser);
});
