// Runs before the commands that call a tool directly, so that they work on a fresh clone too.
import { installPackages, packContent } from './setup.mjs';

installPackages();
if (process.argv.includes('content')) packContent('whole');
