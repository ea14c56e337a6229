// npm run bench [NAME ...]: one JSON line a figure, measured side by side with the bare libraries.
import { browser, installPackages, packContent, run } from './setup.mjs';

installPackages();
packContent();
const env = { BROWSER_PATH: await browser() };
process.exitCode = run('tsx', ['scripts/bench/run.ts', ...process.argv.slice(2)], { env }).status ?? 1;
