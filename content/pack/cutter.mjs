// Cuts fonts for `makers.ts`. Without TypeScript it begins at once: the first screens wait for theirs.
import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';

export const make = ({ file, text }) => subsetFont(readFileSync(file), text, { targetFormat: 'woff2' });
