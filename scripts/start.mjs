// npm start, npm run share: brings everything up that the game needs on this machine and prints the address where it opens.
import { OF_PAGE, OF_SERVER, takeSettings } from './settings.mjs';
import { checkFolders, installPackages, stopAtSlip } from './setup.mjs';

takeSettings([...OF_SERVER, ...OF_PAGE], process.argv[2] === 'share' ? 1 : 0);
installPackages();
checkFolders();
// Runs in this very process, so that the server ends with it.
(await import('tsx/esm/api')).register();
await import('./play.ts').catch(stopAtSlip);
