import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const rootFolder = fileURLToPath(new URL('../..', import.meta.url));
export const cacheFolder = join(rootFolder, '.cache');
/** Beside `version.json`, the only packed file with a fixed name. */
export const FONTS = 'font/fonts.css';
