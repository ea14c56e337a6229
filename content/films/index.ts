import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Files, Made } from '../files';
import { hash } from '../pack/cache';
import { rootFolder } from '../pack/paths';
import { letterGroups } from '../texts/letterGroups';
import { scenesToDub } from './dubbing';
import type { Film } from './Film';
import { groupFilm } from './groups';
import { lessonFilms } from './lessons';
import { ALPHABET, letterNamed } from './letters';
import { readFilm } from './readFilm';
import { alphabetSong } from './song';
import { symbolFilms } from './symbols';
import { writingFilm } from './writing';

const letterFilm = (name: string, i: number) => groupFilm(letterNamed(name), i);

const [welcome = letterFilm('a', 0), eyeBreak = welcome] = await Promise.all([
  readFilm('welcome'),
  readFilm('eyeBreak'),
]);

/** All films. Their names are their addresses without "/assets/videos/", "/assets/phonics/" and the ending. */
export const films = (): Record<string, () => Film> => ({
  welcome: () => welcome,
  eyeDefend: () => eyeBreak,
  'course/letterMusic': alphabetSong,
  ...Object.fromEntries(scenesToDub.map(({ name, scene }) => [`dubbing/${name}`, () => scene])),
  ...lessonFilms(),
  ...symbolFilms(),
  ...Object.fromEntries([...ALPHABET].map((name, i) => [`letter/${name}`, () => letterFilm(name, i)])),
  ...Object.fromEntries([...ALPHABET].map((name, i) => [`write/${name}`, () => writingFilm(name, i)])),
  ...Object.fromEntries(
    letterGroups.flat(2).map((group, i) => [`group/${group.letters}`, () => groupFilm(group, i)]),
  ),
});

let sources: string | undefined;

/** Films show and say a bit of everything in this folder: when something changes there, they are made anew. */
function hashOfSources() {
  const folder = join(rootFolder, 'content');
  const texts = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(ts|txt)$/.test(file))
    .sort()
    .map((file) => readFileSync(join(folder, file)));
  return hash(...texts);
}

/** A caller who only asks for a film need not load all that makes one. */
const made = (film: () => Film): Made => ({
  get from() {
    sources ??= hashOfSources();
    return JSON.stringify(film()) + sources;
  },
  make: async (givenUp) => (await import('./make')).makeFilm(film(), givenUp),
});

export const files = (): Files =>
  Object.fromEntries(Object.entries(films()).map(([name, film]) => [name, made(film)]));
