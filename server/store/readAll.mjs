// Reads a whole database. The library ends its process where a page is damaged or missing, so this is one of its own.
import { open } from 'lmdb';

const texts = open({ path: process.argv[2], encoding: 'string', readOnly: true });
let missing = texts.getStats().entryCount;
for (const { value } of texts.getRange({})) {
  missing--;
  // A page that was never written is all zeros, which no text is.
  if (value.includes('\0')) process.exit(1);
}
process.exit(missing ? 1 : 0);
