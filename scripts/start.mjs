// npm start: brings everything up that the game needs on this machine and prints the address where it opens.
import { checkFolders, installPackages } from './setup.mjs';

installPackages();
checkFolders();
// Runs in this very process, so that the server ends with it.
(await import('tsx/esm/api')).register();
await import('./play.ts');
