import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize } from 'node:path';

/** What each top folder may use of the others. Scripts and tests, which nobody ships, use everything. */
const OF_OTHER_TOPS = {
  // Players get what `src` imports, and nothing else.
  src: [],
  content: ['src/engine', 'src/core', 'src/net/protocol', 'src/kit'],
  server: ['src/engine', 'src/core', 'src/net/protocol', 'src/text', 'content'],
};
/** The ground of `src`, from the bottom up: a folder may use those before it. */
const GROUND = [
  ...['engine', 'core', 'net', 'text', 'sound', 'service'],
  ...['kit', 'phone', 'figures', 'app', 'widgets'],
];
/** Features use the whole ground, and of each other only this. */
const OF_OTHER_FEATURES = {
  start: ['login'],
  story: ['role'],
  wordModes: ['wordDetail'],
  wordBooks: ['wordDetail'],
  classTraining: ['battles'],
  paper: ['wordDetail'],
  tryOut: ['battles', 'wordModes'],
};
/** Files and folders that put the game together out of everything. */
const ROOF = ['main.ts', 'screens.ts', 'showcase'];
/** Drawing, sound, movement and physics. */
const ENGINE_ONLY = /^(pixi\.js|@pixi\/|@tweenjs\/|planck)/;

const IMPORT = /(?:(import type)[^;'"`]*|\bfrom\s+|\bimport\(\s*|^import\s+)['"`]([^'"`]+)['"`]/gm;

const isIn = (folder) => (path) => path === folder || path.startsWith(`${folder}/`);

function mayUseInSrc([folder, feature], [other, itsFeature], isType) {
  if (ROOF.includes(folder) || folder === other) {
    const isFree = folder !== 'features' || feature === itsFeature;
    return isFree || !!OF_OTHER_FEATURES[feature]?.includes(itsFeature);
  }
  // The names of all screens are types, for any code that opens one.
  if (other === 'screens') return isType;
  const below = folder === 'features' ? GROUND : GROUND.slice(0, GROUND.indexOf(folder));
  return below.includes(other);
}

function mayUse(file, target, isType) {
  const [top, ...place] = file.split('/');
  const [otherTop, ...otherPlace] = target.split('/');
  if (top !== otherTop) return OF_OTHER_TOPS[top].some((allowed) => isIn(allowed)(target));
  return top !== 'src' || mayUseInSrc(place, otherPlace, isType);
}

const filesOf = (top) =>
  readdirSync(top, { recursive: true })
    .filter((name) => name.endsWith('.ts'))
    .map((name) => join(top, name).replaceAll('\\', '/'));

const refused = [];
for (const file of Object.keys(OF_OTHER_TOPS).flatMap(filesOf))
  for (const [, type, path] of readFileSync(file, 'utf8').matchAll(IMPORT)) {
    const isAllowed = path.startsWith('.')
      ? mayUse(file, normalize(join(file, '..', path)).replaceAll('\\', '/'), !!type)
      : !file.startsWith('src/') || file.startsWith('src/engine/') || !ENGINE_ONLY.test(path);
    if (!isAllowed) refused.push(`${file} may not import ${path}`);
  }
if (refused.length) {
  console.error(`${refused.join('\n')}\nWhat may use what stands in scripts/imports.mjs.`);
  process.exitCode = 1;
}
