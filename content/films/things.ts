/*
 * Describes the things that a film shows and turns them into drawings. `word`, `prop` and `letter`
 * draw nothing: each fills in other fields of a `Thing`, and `drawThing` chooses by these fields.
 * A text comes first, then a bare scene, and whatever has neither becomes a card. All measures
 * grow from the thing's `size`.
 */
import { type Drawing, drawing } from '../art/drawing';
import { rect } from '../art/frames';
import { letters } from '../art/lettering';
import { meaningCard } from '../art/meaningCard';
import { fittedPieces } from '../art/wordPictures';
import { findWord } from '../words/findWord';
import { readScene } from '../words/scene';
import type { Thing } from './Film';
import { SHARP } from './places';

const INK = '#6b3d12';
const MARK = '#e5483b';

/** A card with a word and its picture, or its meaning where no picture shows it. */
export function word(text: string, x: number, y: number, size = 190, marked?: number[]): Thing {
  const found = findWord(text);
  // An empty list would count as a picture in `drawThing`; undefined lets the card show the
  // meaning instead.
  const drawn = found?.picture.length ? found.picture : undefined;
  return { x, y, size, drawn, means: found?.cn, caption: text, marked };
}

/** Something that stands on the stage; `../words/scene.ts` explains how it is written. */
export const prop = (scene: string, x: number, y: number, size: number): Thing => ({
  x,
  y,
  size,
  bare: readScene(scene),
});

export const letter = (text: string, x: number, y: number, size = 180, color = MARK): Thing => ({
  x,
  y,
  size,
  text,
  color,
});

/** Nobody comes nearer in a film. */
const asSeen = (drawing: Drawing): Drawing => ({ ...drawing, scale: SHARP });

/** A text, or a card with a drawing. */
export function drawThing(thing: Thing): Drawing {
  const { size, drawn, bare, means = '', text, color, caption, marked: places } = thing;
  // Turns the list of places into a function that colours them; undefined leaves a letter's colour
  // as it is.
  const marked = places && ((place: number) => (places.includes(place) ? MARK : undefined));
  if (text) {
    // Spreading counts a sign outside the basic plane once, where `length` says 2. Three signs of
    // size 100 get a width of 340.
    const wide = [...text].length * size + size * 0.4;
    const look = { font: 'mixed', fill: color ?? INK, edge: '#fff', line: size / 7, marked } as const;
    return asSeen(drawing(wide, size * 1.4, letters(text, wide / 2, size * 0.98, size, look)));
  }
  if (bare) return asSeen(drawing(size, size, fittedPieces(bare, size / 2, size / 2, size, size)));
  const [wide, round, rim] = [size * 1.12, size * 0.13, size * 0.09];
  // The room inside the rim, lower if a caption needs space: a card of size 200 with one leaves
  // about 188 by 121.
  const room = { width: wide - 2 * rim, height: size * (caption ? 0.76 : 1) - 1.7 * rim };
  const [x, y] = [wide / 2, rim + room.height / 2];
  const pieces = [
    rect([2, 7, wide - 4, size - 4], round, '#5a3a10', undefined, 0, 0.18),
    rect([2, 2, wide - 4, size - 4], round, color ?? '#fff'),
    drawn
      ? fittedPieces(drawn, x, y, room.width, room.height)
      : meaningCard(means, x, y, room.width, room.height),
  ];
  // The size shrinks from nine letters on: at size 200, eight letters are 40 high, ten are 35.
  if (caption) {
    // Long words are written smaller.
    const high = Math.min(size * 0.2, (size * 1.75) / caption.length);
    pieces.push(letters(caption, wide / 2, size - rim * 0.95, high, { font: 'word', fill: INK, marked }));
  }
  return asSeen(drawing(wide, size + 6, ...pieces));
}
