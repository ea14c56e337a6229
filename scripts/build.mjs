// npm run build: makes the site to publish in dist/.
import { OF_PAGE, takeSettings } from './settings.mjs';
import { installPackages, packContent } from './setup.mjs';

takeSettings(OF_PAGE, 0);
installPackages();
packContent('whole');
(await import('tsx/esm/api')).register();
await import('./build.ts');
