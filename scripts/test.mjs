// npm test [files]: all tests, those in a real browser included.
import { browser, installPackages, packContent, run } from './setup.mjs';

installPackages();
packContent();
const env = { BROWSER_PATH: await browser() };
process.exitCode = run('vitest', ['run', ...process.argv.slice(2)], { env }).status ?? 1;
