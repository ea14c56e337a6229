// Runs a file of TypeScript, named from the folder of the project, with the arguments behind it.
import { stopAtSlip } from './setup.mjs';

const [file] = process.argv.splice(2, 1);
(await import('tsx/esm/api')).register();
await import(`../${file}`).catch(stopAtSlip);
