import { assign } from '../../../engine/assign';
import type { Image } from '../../../engine/image';
import type { Label } from '../../../engine/text/label';
import { writeMessage } from '../../../kit/message';

/** Room for a meaning around its middle, and its largest size. */
const room = (x: number, y: number, width: number, height: number, size: number) => ({
  place: { x, y, width: 2 * width, height: 2 * height },
  size,
});

/** On the book, by where the picture is. A word that has none leaves the room to its meaning. */
const PLACES = {
  beside: { meaning: room(499, 222, 294, 92, 48), horn: { x: 502, y: 302 } },
  above: { meaning: room(650, 357, 540, 46, 40), horn: { x: 432, y: 256 } },
  nowhere: { meaning: room(650, 254, 380, 150, 76), horn: { x: 406, y: 254 } },
};

export function placeMeaning(
  { cnTxt, soundBtn }: { cnTxt: Label; soundBtn: Image },
  meaning: string,
  picture: keyof typeof PLACES,
) {
  const { place, size } = PLACES[picture].meaning;
  assign(cnTxt, place);
  writeMessage(cnTxt, meaning, size);
  assign(soundBtn, PLACES[picture].horn);
}
