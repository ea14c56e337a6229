import type { Look } from '../art/emoji';
import type { Piece } from '../art/things';
import { Unfit } from '../slips';

/**
 * Reads what a picture is put together from, the hindmost first:
 *
 *     boy -4 -2 25, cup-with-straw 7 7 18     drawings with x, y and size, in 32 units around the middle
 *     red-apple*5                             five of them, in rows
 *     dog, cat                                side by side: without a place, they share the room
 *     calendar-page, "3月" 0 4 18             a text
 *     light-bulb 0 1 24 colour=0 light=.7     in another look; also: flip turn=-16 hue=120 opacity=.5 glass=#ff8fc8/.85
 */
export function readScene(text: string): Piece[] {
  const pieces = text.split(/, */).flatMap(readPiece);
  const places = rows(pieces.filter(({ place }) => !place).length);
  return pieces.map(({ name, place = places.shift(), look }) => {
    const piece = [name, ...(place ?? [])];
    return (look ? [...piece, look] : piece) as Piece;
  });
}

function readPiece(text: string) {
  const [named = '', ...rest] = text.match(/"[^"]*"|\S+/g) ?? [];
  const [, name, count = 1] = /^(.+?)(?:\*(\d+))?$/.exec(named) ?? [];
  const place = rest.filter((each) => /^-?[\d.]+$/.test(each)).map(Number);
  const looks = rest.filter((each) => !/^-?[\d.]+$/.test(each)).map(readLook);
  if (place.length && (place.length !== 3 || count !== 1))
    throw new Unfit(
      `“${text}”后面要写 x、y 和大小三个数，或者都不写`,
      `"${text}" needs x, y and size, or none of them`,
    );
  const piece = {
    name,
    place: place.length ? place : undefined,
    look: looks.length ? (Object.assign({}, ...looks) as Look) : undefined,
  };
  return Array.from({ length: Number(count) }, () => piece);
}

const NUMBERS = ['hue', 'colour', 'light', 'turn', 'opacity'];

function readLook(text: string): Look {
  const [name, value = ''] = text.split('=');
  if (text === 'flip') return { flip: true };
  if (name === 'shadow') return { shadow: value };
  const [color, strength] = value.split('/');
  if (name === 'glass' && strength) return { glass: [color, Number(strength)] };
  if (NUMBERS.includes(name) && value && !Number.isNaN(Number(value))) return { [name]: Number(value) };
  throw new Unfit(`图没有“${text}”这种变化`, `"${text}" is no look of a drawing`);
}

/** Places for so many equal things, in rows that fill the room. */
function rows(count: number): [x: number, y: number, size: number][] {
  const high = Math.ceil(count / Math.ceil(Math.sqrt(count * WIDER)));
  const wide = Math.ceil(count / high);
  const step = 32 / wide;
  return Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / wide);
    const inRow = Math.min(wide, count - row * wide);
    return [((i % wide) - (inRow - 1) / 2) * step, (row - (high - 1) / 2) * step, step];
  });
}
/** The room is wider than high. */
const WIDER = 1.8;
