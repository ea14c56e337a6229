// npm run shot -- NAME [--size 1300x700] [--out FILE]: the picture of a screen, taken in a real browser.
import { browser, installPackages, packContent, run } from './setup.mjs';

installPackages();
packContent();
const env = { BROWSER_PATH: await browser() };
process.exitCode = run('tsx', ['scripts/shot.ts', ...process.argv.slice(2)], { env }).status ?? 1;
