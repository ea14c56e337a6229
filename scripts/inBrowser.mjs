// npm test [FILE ...], npm run shot NAME ..., npm run bench [NAME ...]: what looks at the game in a real browser.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { takeSettings } from './settings.mjs';
import { installPackages, packContent, root, run, stop } from './setup.mjs';

/**
 * What Node is given for each command name. The other words of the command line follow it.
 */
const PROGRAMS = {
  test: ['node_modules/vitest/vitest.mjs', 'run'],
  shot: ['--import', 'tsx', 'scripts/shot.ts'],
  bench: ['--import', 'tsx', 'scripts/bench/run.ts'],
};

const BROWSERS = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'msedge',
];
const PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  'C:\\Program Files (x86)\\Microsoft\\Edge\\Application\\msedge.exe',
];

/**
 * A file named by BROWSER_PATH wins over any search. Otherwise each name is looked for in all
 * folders of PATH before the next name: chromium in the last folder comes before google-chrome in
 * the first. PLACES come last, and undefined means that nothing was found.
 */
function findBrowser() {
  const named = process.env.BROWSER_PATH;
  if (named && !existsSync(named)) stop(`BROWSER_PATH names no file: ${named}`);
  if (named) return named;
  const folders = (process.env.PATH ?? '').split(delimiter);
  const installed = BROWSERS.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [...installed, ...PLACES].find((path) => existsSync(path));
}

/** The path of a Chromium browser; installs one where the system allows it. */
async function browser() {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing a browser ...');
  // Windows has no `getuid`, hence the `?.`. How apt-get ended isn't asked: the second search
  // tells.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    spawnSync('apt-get', ['update', '-qq']);
    spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium']);
    const installed = findBrowser();
    if (installed) return installed;
  }
  spawnSync(process.execPath, ['node_modules/playwright-core/cli.js', 'install', 'chromium'], { cwd: root });
  // Imported only here, as the packages may not be installed when this script starts. Playwright
  // tells where its own browser lies, which `findBrowser` doesn't search.
  const own = (await import('playwright-core')).chromium.executablePath();
  if (existsSync(own)) return own;
  return stop('No Chromium browser was found. Install Chrome or Chromium, or name one: BROWSER_PATH=...');
}

/**
 * Takes the command name out of `argv`: after "test a.ts", only a.ts is left from index 2 on.
 */
const [name] = process.argv.splice(2, 1);
takeSettings(['BROWSER_PATH']);
installPackages();
const env = { BROWSER_PATH: await browser() };
packContent();
// A process ended by a signal has a null status, which counts as 1.
process.exitCode = run([...PROGRAMS[name], ...process.argv.slice(2)], env).status ?? 1;
