// Runs before `npm run check` and `npm run build`, so that they work on a fresh clone too.
import { installPackages, packContent } from './setup.mjs';

installPackages();
if (process.argv.includes('content')) packContent();
