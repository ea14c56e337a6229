import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename } from 'node:path';
import type { Wishes } from './inputs';
import type { Makers } from './makers';
import type { Made } from './pictures';

const require = createRequire(import.meta.url);
const source = (name: string, part: string, weight: number) =>
  require.resolve(`@fontsource/${name}/files/${name}-${part}-${weight}-normal.woff2`);

/** Families as layouts ask for them, and what stands in for them: the text fonts share their files. */
const CHINESE = [
  { families: ['YouSheBiaoTiHei'], file: 'YouSheBiaoTiHei', font: 'zcool-kuaile', weight: 400 },
  { families: ['SimHei', 'Microsoft YaHei', 'SimSun'], file: 'SimHei', font: 'noto-sans-sc', weight: 400 },
  { families: ['SimHei', 'Microsoft YaHei', 'SimSun'], file: 'SimHeiBD', font: 'noto-sans-sc', weight: 700 },
];

const LATIN = [
  { family: 'Times New Roman', file: 'Times New Roman', font: 'tinos', weight: 400 },
  { family: 'Arial', file: 'ARIAL', font: 'arimo', weight: 400 },
  { family: 'Arial', file: 'ARIALBD', font: 'arimo', weight: 700 },
  { family: 'ArialBD', file: 'ARIALBD', font: 'arimo', weight: 700 },
  { family: 'consola', file: 'consola', font: 'noto-sans-mono', weight: 400 },
];

const ENGLISH = [
  /** The title font writes 0 and O like boxes, so its numbers and letters come from a rounder one. */
  { family: 'YouSheBiaoTiHei', file: 'round', font: 'fredoka', weight: 600 },
  /** As pupils write. */
  { family: 'handwriting', file: 'handwriting', font: 'edu-nsw-act-foundation', weight: 400 },
];

/** Phonetic symbols lie in the extended part, θ in the Greek one. */
const LATIN_PARTS = [
  { part: 'latin', range: 'U+0-FF,U+131,U+152-153,U+2BB-2BC,U+2C6,U+2DA,U+2DC,U+2000-206F,U+20AC,U+2122' },
  { part: 'latin-ext', letters: `${run(0x250, 0x2af)}${run(0x100, 0x17f)}ˈˌːˑ̃ǀ` },
  { part: 'greek', letters: 'θβ' },
];

/** Where ranges overlap, the face that is declared last serves the character. */
const ALL_CHINESE = 'U+2E80-9FFF,U+F900-FFEF';

/** Stands for the characters of the whole game when a page waits for them: `fonts.load(font, '\ue000')`. */
const GAME_MARK = '\ue000';

const called = ({ file, font, weight }: { file: string; font: string; weight: number }, part: string) => ({
  path: `font/${file}${part}.ttf`,
  name: `font/${font}-${weight}${part}`,
});

/** A part of a font, under the names of all families that it stands for. */
export interface Face {
  families: string[];
  weight: number;
  path: string;
  /** The file is called after the font that it holds, not after the family that it stands in for. */
  name: string;
  /** The characters that it serves. */
  range?: string;
  make: (made: Made) => Promise<Uint8Array>;
}

/** A font, and the characters that are kept of it. */
export interface Cut {
  file: string;
  text: string;
}

/**
 * Every family. A Chinese font holds 7,000 characters, the game shows a fifth of them: it comes in a small part for the
 * first screens, one for the game, and the whole one for names that players type. A browser loads each when a text
 * needs it.
 */
export function fontFaces({ startText, gameText }: Wishes, cutters: Makers<Cut>): Face[] {
  const start = [...new Set(run(32, 126) + MEASURED + startText)].filter((letter) => letter >= ' ').join('');
  const game = [...new Set(gameText)].filter((letter) => letter >= ' ' && !start.includes(letter)).join('');
  const whole = (file: string) => async () => readFileSync(file);
  const cut = (file: string, text: string) => async (made: Made) => {
    const font = readFileSync(file);
    return made.get(['font 1', text, font], (needs) => cutters.make({ file, text }, needs));
  };

  const chinese = CHINESE.flatMap(({ families, file, font, weight }) => {
    const all = source(font, 'chinese-simplified', weight);
    const face = (part: string) => ({ families, weight, ...called({ file, font, weight }, part) });
    return [
      { ...face('-whole'), range: ALL_CHINESE, make: whole(all) },
      { ...face(''), range: ranges(game + GAME_MARK), make: cut(all, game) },
      { ...face('-start'), range: ranges(start), make: cut(all, start) },
    ];
  });
  const latin = LATIN.flatMap(({ family, file, font, weight }) =>
    LATIN_PARTS.map(({ part, range, letters }) => ({
      families: [family],
      weight,
      ...called({ file, font, weight }, part === 'latin' ? '' : `-${part}`),
      range: letters ? ranges(letters + GAME_MARK) : range,
      make: letters ? cut(source(font, part, weight), letters) : whole(source(font, part, weight)),
    })),
  );
  const letters = run(33, 126);
  const english = ENGLISH.map(({ family, ...file }) => ({
    families: [family],
    weight: 400,
    ...called(file, ''),
    range: ranges(letters),
    make: cut(source(file.font, 'latin', file.weight), letters),
  }));
  return [...chinese, ...latin, ...english];
}

/** Declares all families. */
export const styleSheet = (faces: Face[], fileOf: (path: string) => string) =>
  faces
    .flatMap(({ families, weight, path, range }) => {
      const file = encodeURIComponent(basename(fileOf(path)));
      const served = range ? `;unicode-range:${range}` : '';
      return families.map(
        (family) =>
          `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${file}")${served}}`,
      );
    })
    .join('\n');

/** Every font is measured by these before anything is written in it. */
const MEASURED = '|ÉqÅM';

/** Characters as CSS ranges. */
function ranges(text: string) {
  const codes = [...new Set(text)].map((letter) => letter.codePointAt(0) as number).sort((a, b) => a - b);
  const runs: [number, number][] = [];
  for (const code of codes) {
    const last = runs.at(-1);
    if (last && code === last[1] + 1) last[1] = code;
    else runs.push([code, code]);
  }
  const hex = (code: number) => code.toString(16);
  return runs.map(([from, to]) => `U+${hex(from)}${to > from ? `-${hex(to)}` : ''}`).join();
}

/** All characters from one code to another. */
function run(from: number, to: number) {
  return String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, i) => from + i));
}
