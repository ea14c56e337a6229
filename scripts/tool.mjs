// npm run backup, password, licences: they run beside the server, and with no other packages than it has.
import { existsSync } from 'node:fs';
import { takeSettings } from './settings.mjs';
import { installPackages, npmList } from './setup.mjs';

const [name] = process.argv.splice(2, 1);
takeSettings(['CIYU_DATA'], 1);
if (!existsSync(npmList)) installPackages();
(await import('tsx/esm/api')).register();
await import(`./${name}.ts`);
