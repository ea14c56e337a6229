import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const rootFolder = fileURLToPath(new URL('../..', import.meta.url));
export const cacheFolder = join(rootFolder, '.cache');
/** Whoever changes `public/`, or needs it as it is, has this turn. */
export const packingTurn = join(cacheFolder, 'packing');
/** A running game has this turn, and goes on with the content that it has read. */
export const playingTurn = join(cacheFolder, 'playing');
/** Pages ask for it by this name. */
export const FONTS = 'font/fonts.css';
