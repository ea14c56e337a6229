// npm start: brings everything up that the game needs on this machine and prints the address where it opens.
import { installPackages, packContent } from './setup.mjs';

installPackages();
packContent();
// In this very process, so that whoever ends it ends the server, too.
(await import('tsx/esm/api')).register();
await import('./play.ts');
