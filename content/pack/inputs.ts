import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { FOLDERS_OF_SETS, LISTED_SETS } from '../../src/core/tables/preloadSets';
import { hash, stampOf } from './cache';
import { atlasOf } from './need';
import { rootFolder } from './paths';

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
  folders.flatMap((folder) =>
    readdirSync(join(rootFolder, folder), { encoding: 'utf8', recursive: true })
      .filter((file) => /\.(ts|json|html|txt)$/.test(file))
      .map((file) => readFileSync(join(rootFolder, folder, file), 'utf8')),
  );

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
export const inputStamp = async (wishes: Wishes) =>
  hash(JSON.stringify(wishes), await stampOf('content', 'src/core/tables', 'src/kit'));
