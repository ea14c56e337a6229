import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FOLDERS_OF_SETS, LISTED_SETS } from '../../src/core/tables/preloadSets';
import { atlasOf } from './need';
import { rootFolder } from './paths';

function* filesIn(folder: string): Generator<string> {
  if (!existsSync(folder)) return;
  for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) =>
    a.name < b.name ? -1 : 1,
  )) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* filesIn(path);
    else yield path;
  }
}

/** Pictures and atlases that a text names. Names with a blank to fill in are no names yet. */
const NAMED = /(?:img\/[^'"`\n${}*<>|]+?\.(?:png|jpg)|res\/atlas\/[^'"`\n${}*<>|]+?\.atlas)/g;

export const namedIn = (text: string) => text.match(NAMED) ?? [];

/** Sounds, figures and whatever else the code names as a whole path. */
const NAMED_FILE =
  /(?<=['"`])(?:sound|newspine|spine|animate|smallgame|fingerTrain|house|json|img)\/[^'"`\n${}*]+?\.(?:wav|mp3|sk|ani|part|json)(?=['"`])/g;

/** What is loaded before a screen opens. */
const preloaded = () => [
  ...namedIn(JSON.stringify(LISTED_SETS)),
  ...Object.values(FOLDERS_OF_SETS).flat().map(atlasOf),
];

export const textsIn = (...folders: string[]) =>
  folders
    .flatMap((folder) => [...filesIn(join(rootFolder, folder))])
    .filter((file) => /\.(ts|json|html|txt)$/.test(file))
    .map((file) => readFileSync(file, 'utf8'));

const letters = (texts: string[]) => [...new Set(texts.join(''))].sort().join('');

/** What the program asks of the content. */
export interface Wishes {
  /** Pictures and atlases that the code names. */
  names: string[];
  /** Sounds, figures and tables that it names. */
  files?: string[];
  /** Every character that the loading and login screens show, and every one that the game itself shows. */
  startText: string;
  gameText: string;
}

export function readWishes(): Wishes {
  const code = textsIn('src');
  const page = readFileSync(join(rootFolder, 'index.html'), 'utf8');
  return {
    names: [...new Set([...code.flatMap(namedIn), ...preloaded()])].sort(),
    files: [...new Set(code.flatMap((text) => text.match(NAMED_FILE) ?? []))].sort(),
    startText: letters([page, ...textsIn('src/features/start', 'src/features/login', 'src/app', 'src/kit')]),
    gameText: letters([...code, ...textsIn('content', 'server')]),
  };
}

/** Changes whenever packing would give something else. */
export function inputStamp(wishes: Wishes) {
  const sum = createHash('sha256').update(JSON.stringify(wishes));
  const inputs = ['content', 'src/core/tables', 'src/kit'].flatMap((folder) => [
    ...filesIn(join(rootFolder, folder)),
  ]);
  for (const file of [...inputs, join(rootFolder, 'package-lock.json')])
    sum.update(file.slice(rootFolder.length)).update(readFileSync(file));
  return sum.digest('hex');
}
