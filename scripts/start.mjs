// npm start, npm run share: brings everything up that the game needs on this machine and prints the address where it opens.
import { keepUp } from './keepUp.mjs';
import { OF_PAGE, OF_SERVER, takeSettings } from './settings.mjs';
import { checkFolders, installPackages } from './setup.mjs';

takeSettings([...OF_SERVER, ...OF_PAGE], process.argv[2] === 'share' ? 1 : 0);
installPackages();
checkFolders();
await keepUp('scripts/play.ts', ...process.argv.slice(2));
