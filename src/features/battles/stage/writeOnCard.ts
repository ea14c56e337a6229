import { assign } from '../../../engine/assign';
import type { MembersOf } from '../../../engine/layout/description';
import { writeMeanings } from '../../../kit/message';
import { CARD, type wordCard } from './battleParts';

const room = (y: number, width: number, height: number) => ({ y, width: 2 * width, height: 2 * height });
const BELOW = { place: room(261, 320, 60), size: 44 };
const ALONE = { place: room(122, 392, 190), size: 84 };
/** The horn stands at the right end of the line below the picture. */
const BESIDE_HORN = 196;

/** What the word means: below its picture, or in place of one. */
export function writeOnCard(
  { contentFrame, chineseTxt, soundBtn }: MembersOf<ReturnType<typeof wordCard>>,
  meaning: string,
  hasImg: boolean,
) {
  const { place, size } = hasImg ? BELOW : ALONE;
  contentFrame.visible = hasImg;
  assign(chineseTxt, { ...place, x: hasImg && soundBtn.visible ? BESIDE_HORN : CARD.width / 2 });
  writeMeanings(chineseTxt, meaning, size);
}
