import { existsSync, readdirSync, readFileSync, statSync, unlinkSync } from 'node:fs';
import { join } from 'node:path';
import { writeWhole } from '../content/pack/cache';

const PAGE = 'index.html';
/** Lies in the site, and tells of each file that no build names any more since when that is so. */
const REPLACED = '.replaced.json';
/** For so many milliseconds at least, pages go on that were open when the site was renewed. */
const STAYS = 24 * 3600_000;

/**
 * Puts a new build, which may lie in several folders, in place of the one before while players play. Pages that are
 * open go on with the files that they know, and the new page comes last, when all that it needs is there.
 */
export function renewSite(site: string, parts: string[], now = Date.now()) {
  const files = new Map(parts.flatMap((part) => filesIn(part).map((file) => [file, join(part, file)])));
  // What is asked for already may name what is new.
  const turn = (file: string) => (file === PAGE ? 2 : existsSync(join(site, file)) ? 1 : 0);
  const inOrder = [...files].map(([file, from]) => ({ file, from, turn: turn(file) }));
  for (const { file, from } of inOrder.sort((a, b) => a.turn - b.turn))
    put(join(site, file), readFileSync(from));

  const list = join(site, REPLACED);
  const before: Record<string, number> = existsSync(list) ? JSON.parse(readFileSync(list, 'utf8')) : {};
  const replaced: Record<string, number> = {};
  for (const file of filesIn(site)) {
    if (files.has(file) || file === REPLACED) continue;
    const since = before[file] ?? now;
    if (now - since > STAYS) unlinkSync(join(site, file));
    else replaced[file] = since;
  }
  put(list, Buffer.from(JSON.stringify(replaced)));
}

const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    statSync(join(folder, file)).isFile(),
  );

/** Whoever asks meanwhile gets the old content or the new one, and never a part. */
function put(file: string, content: Buffer) {
  if (!existsSync(file) || !readFileSync(file).equals(content)) writeWhole(file, content);
}
