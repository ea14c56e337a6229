import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { basename } from 'node:path';
import subsetFont from 'subset-font';
import type { MadeBefore } from './cache';
import type { Wishes } from './inputs';
import type { Output } from './output';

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

/** The title font writes 0 and O like boxes, so its numbers and letters come from a rounder one. */
const ROUND = {
  family: 'YouSheBiaoTiHei',
  file: 'round',
  font: 'fredoka',
  weight: 600,
  letters: run(33, 126),
};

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

/**
 * Writes every family and the stylesheet that declares them. A Chinese font holds 7,000 characters, the game shows
 * a fifth of them: it comes in a small part for the first screens, one for the game, and the whole one for names
 * that players type. A browser loads each when a text needs it.
 */
export async function packFonts({ startText, gameText }: Wishes, output: Output, made: MadeBefore) {
  const start = [...new Set(run(32, 126) + MEASURED + startText)].filter((letter) => letter >= ' ').join('');
  const game = [...new Set(gameText)].filter((letter) => letter >= ' ' && !start.includes(letter)).join('');
  const faces: string[] = [];
  const cut = (font: Buffer, text: string) =>
    made.get(['font 1', text, font], () => subsetFont(font, text, { targetFormat: 'woff2' }));
  const add = async (
    families: string[],
    weight: number,
    path: string,
    content: Uint8Array,
    range?: string,
  ) => {
    const file = basename(output.add(path, content, { alone: true }));
    for (const family of families) faces.push(face(family, weight, file, range));
  };

  for (const { families, file, font, weight } of CHINESE) {
    const whole = await readFile(source(font, 'chinese-simplified', weight));
    await add(families, weight, `font/${file}-whole.ttf`, whole, ALL_CHINESE);
    await add(families, weight, `font/${file}.ttf`, await cut(whole, game), ranges(game + GAME_MARK));
    await add(families, weight, `font/${file}-start.ttf`, await cut(whole, start), ranges(start));
  }
  for (const { family, file, font, weight } of LATIN)
    for (const { part, range, letters } of LATIN_PARTS) {
      const path = `font/${file}${part === 'latin' ? '' : `-${part}`}.ttf`;
      const whole = await readFile(source(font, part, weight));
      if (letters) await add([family], weight, path, await cut(whole, letters), ranges(letters + GAME_MARK));
      else await add([family], weight, path, whole, range);
    }
  const { family, file, font, weight, letters } = ROUND;
  const round = await cut(await readFile(source(font, 'latin', weight)), letters);
  await add([family], 400, `font/${file}.ttf`, round, ranges(letters));
  await output.addPlain('font/fonts.css', faces.join('\n'));
}

const face = (family: string, weight: number, file: string, range?: string) =>
  `@font-face{font-family:"${family}";font-weight:${weight};font-display:swap;src:url("${encodeURIComponent(file)}")${range ? `;unicode-range:${range}` : ''}}`;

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
