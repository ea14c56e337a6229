// npm start: brings everything up that the game needs on this machine and prints the address where it opens.
import { installPackages, packContent, run } from './setup.mjs';

installPackages();
packContent();
process.exitCode = run('tsx', ['scripts/play.ts']).status ?? 1;
