import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { createCanvas, GlobalFonts, type SKRSContext2D } from '@napi-rs/canvas';
import unpack from 'wawoff2/decompress.js';
import { wrapText } from '../../src/engine/text/wrap';
import { MODEL_SIZE, SHEET_COLOR } from '../../src/text/paper/tables';

export type Pen = SKRSContext2D;

export const SOFT = SHEET_COLOR.pale;

const require = createRequire(import.meta.url);
/** Phonetic signs lie in the extended part of the Latin font, θ in the Greek one. */
const FILES = {
  latin: 'arimo/files/arimo-latin-400',
  'latin bold': 'arimo/files/arimo-latin-700',
  signs: 'arimo/files/arimo-latin-ext-400',
  greek: 'arimo/files/arimo-greek-400',
  hand: 'edu-nsw-act-foundation/files/edu-nsw-act-foundation-latin-400',
  chinese: 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-400',
  'chinese bold': 'noto-sans-sc/files/noto-sans-sc-chinese-simplified-700',
};

// Of a font that is still packed, the writer of PDF files reads memory that it has given back. That can end the whole game.
for (const [name, file] of Object.entries(FILES)) {
  const font = await unpack(readFileSync(require.resolve(`@fontsource/${file}-normal.woff2`)));
  GlobalFonts.register(Buffer.from(font), `paper ${name}`);
}

const CHINESE = /[⺀-鿿]/;

/** The first font that has a sign writes it; quotes and dots look different in Chinese and English. */
function fontOf(text: string, { size, bold }: Ink) {
  const [latin, chinese] = ['latin', 'chinese'].map((name) => (bold ? `${name} bold` : name));
  const names = CHINESE.test(text) ? [chinese, latin, 'signs', 'greek'] : [latin, 'signs', 'greek', chinese];
  return `${size}px ${names.map((name) => `"paper ${name}"`).join()}`;
}

interface Ink {
  size: number;
  bold?: boolean;
  color?: string;
}

/** A text in lines, ready to be written. */
export interface Lines extends Ink {
  lines: string[];
  font: string;
  width: number;
  height: number;
}

const LINE = 1.3;
const SMALLEST = 5;
const ruler = createCanvas(1, 1).getContext('2d');

export function linesOf(text: string, width: number, ink: Ink): Lines {
  const font = fontOf(text, ink);
  ruler.font = font;
  const widthOf = (part: string) => ruler.measureText(part).width;
  const whole = widthOf(text);
  const lines = whole <= width ? [text] : wrapText(text, width, widthOf);
  return { ...ink, lines, font, width: Math.min(whole, width), height: lines.length * ink.size * LINE };
}

/** Written smaller until there is room for the whole text. */
export function fittedLines(text: string, width: number, height: number, ink: Ink): Lines {
  const lines = linesOf(text, width, ink);
  if (lines.height <= height || ink.size <= SMALLEST) return lines;
  return fittedLines(text, width, height, { ...ink, size: ink.size - 0.5 });
}

/** The text on one line, written smaller until it fits: a word is never cut in two. */
export function oneLine(text: string, width: number, ink: Ink): Lines {
  const whole = linesOf(text, Infinity, ink);
  return whole.width <= width
    ? whole
    : linesOf(text, Infinity, { ...ink, size: (ink.size * width) / whole.width });
}

/** A word to copy, as pupils write it. A long one becomes narrower, not smaller: the lines show how high letters are. */
export function writeModel(pen: Pen, word: string, x: number, base: number, room: number) {
  pen.font = `${MODEL_SIZE}px "paper hand", "paper latin"`;
  pen.fillStyle = SHEET_COLOR.ink;
  pen.textAlign = 'left';
  pen.fillText(word, x, base, room);
}

/** Writes a text with its upper left corner at x and y; centred texts have their middle at x. */
export function write(pen: Pen, text: Lines, x: number, y: number, align: 'left' | 'center' = 'left') {
  pen.font = text.font;
  pen.fillStyle = text.color ?? SHEET_COLOR.ink;
  pen.textAlign = align;
  text.lines.forEach((line, i) => {
    pen.fillText(line, x, y + text.size * (1 + i * LINE));
  });
}

/** Fits a text into a room, in the middle of its height. */
export function writeIn(
  pen: Pen,
  text: string,
  [x, y, width, height]: readonly [number, number, number, number],
  ink: Ink,
) {
  const lines = fittedLines(text, width, height, ink);
  write(pen, lines, x, y + (height - lines.height) / 2);
}
