import { closeSync, openSync, readFileSync, readSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { writeWhole } from '../pack/cache';
import { cacheFolder } from '../pack/paths';

/**
 * The set is one file of 100 MB. The place of each drawing in it is noted once, so that one can be read without the
 * others.
 */
const file = createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json');
const notes = join(cacheFolder, 'emojiPlaces.json');

type Places = Record<string, [start: number, length: number]>;
let known: Places | undefined;

function places(): Places {
  known ??= readNotes() ?? takeNotes();
  return known;
}

/** Notes on another file, that of an older set, are worth nothing. */
function readNotes(): Places | undefined {
  try {
    const { size, places } = JSON.parse(readFileSync(notes, 'utf8'));
    return size === statSync(file).size ? places : undefined;
  } catch {
    return;
  }
}

const BODY = '"body": ';

function takeNotes(): Places {
  const all = readFileSync(file);
  const places: Places = {};
  for (let at = all.indexOf(BODY); at >= 0; at = all.indexOf(BODY, at)) {
    const [, name] = /"([^"]+)": \{\s*$/.exec(all.toString('utf8', at - 120, at)) ?? [];
    const start = at + BODY.length;
    at = all.indexOf('\n', start);
    // More fields may follow the drawing, after a comma.
    if (name) places[name] = [start, all.lastIndexOf('"', at) + 1 - start];
  }
  // Several packers may write these notes at once.
  writeWhole(notes, JSON.stringify({ size: all.length, places }));
  return places;
}

/** Every drawing of the set. */
export const emojiNames = () => Object.keys(places());

export const isEmoji = (name: string) => Object.hasOwn(places(), name);

/** The SVG of one drawing, in 32 units; nothing for a name that the set lacks. */
export function emojiBody(name: string): string | undefined {
  if (!isEmoji(name)) return;
  const [start, length] = places()[name];
  const text = Buffer.alloc(length);
  const handle = openSync(file, 'r');
  readSync(handle, text, 0, length, start);
  closeSync(handle);
  return JSON.parse(text.toString('utf8'));
}
