import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { Label } from '../../../engine/text/label';
import { writeMessage } from '../../../kit/message';

/** Room for a meaning around its middle, and the sizes in which it is tried. */
const room = (x: number, y: number, width: number, height: number, ...sizes: number[]) => ({
  place: { x, y, width: 2 * width, height: 2 * height },
  sizes,
});

/** On the book, by where the picture is. A word that has none leaves the room to its meaning. */
const PLACES = {
  beside: { meaning: room(502, 226, 280, 100, 48, 40, 32, 25), horn: { x: 502, y: 302 } },
  above: { meaning: room(650, 362, 540, 48, 40, 32, 25), horn: { x: 432, y: 256 } },
  nowhere: { meaning: room(650, 254, 380, 150, 76, 60, 48, 38, 30, 25), horn: { x: 406, y: 254 } },
};

export function placeMeaning(
  { cnTxt, soundBtn }: { cnTxt: Label; soundBtn: Image },
  meaning: string,
  picture: keyof typeof PLACES,
) {
  const { place, sizes } = PLACES[picture].meaning;
  assign(cnTxt, place);
  writeMessage(cnTxt, meaning, sizes);
  assign(soundBtn, PLACES[picture].horn);
}
