import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize } from 'node:path';

/** From the ground up: a folder of `src` may use those before it. Every folder that isn't named here is a feature. */
const GROUND = [
  ...['engine', 'core', 'net', 'text', 'sound', 'service'],
  ...['kit', 'phone', 'figures', 'app', 'widgets'],
];
/** Features use the whole ground, and of each other only this. */
const OF_OTHERS = {
  start: ['login'],
  wordModes: ['wordDetail'],
  wordBooks: ['wordModes', 'wordDetail'],
  battles: ['wordModes', 'wordDetail'],
  classTraining: ['battles', 'wordModes'],
  export: ['wordDetail'],
  miniGames: ['wordModes'],
  tryOut: ['battles', 'wordModes'],
};
/** They put the game together out of everything. */
const ROOF = ['main.ts', 'screens.ts', 'showcase'];
/** Drawing, sound, movement and physics. */
const ENGINE_ONLY = /^(pixi\.js|@pixi\/|@tweenjs\/|planck)/;

const IMPORT = /(?:(import type)[^;']*|\bfrom\s+|\bimport\(\s*|^import\s+)'([^']+)'/gm;

const mayUse = (folder, other) => {
  if (folder === other || ROOF.includes(folder)) return true;
  const [own, its] = [GROUND.indexOf(folder), GROUND.indexOf(other)];
  return own < 0 ? its >= 0 || !!OF_OTHERS[folder]?.includes(other) : its >= 0 && its < own;
};

const refused = [];
for (const file of readdirSync('src', { recursive: true }).filter((name) => name.endsWith('.ts'))) {
  const [folder] = file.split(/[\\/]/);
  const text = readFileSync(join('src', file), 'utf8');
  for (const [, type, path] of text.matchAll(IMPORT)) {
    const isOwn = path.startsWith('.');
    const [other] = normalize(join(file, '..', path)).split(/[\\/]/);
    // The names of all screens are types, for whoever opens one.
    const isAllowed = isOwn
      ? other === '..' || (other === 'screens' && type) || mayUse(folder, other)
      : folder === 'engine' || !ENGINE_ONLY.test(path);
    if (!isAllowed) refused.push(`src/${file} may not import ${path}`);
  }
}
if (refused.length) {
  console.error(`${refused.join('\n')}\nWhat may use what stands in scripts/imports.mjs.`);
  process.exitCode = 1;
}
