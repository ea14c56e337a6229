import { assign } from '../../engine/assign';
import type { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import type { Place } from '../../engine/place';
import type { Label } from '../../engine/text/label';
import { BUBBLE, TAIL } from '../../kit/speech';

/** What a bubble is made of. The text is written at twice its size. */
interface TalkBubble {
  confirmBox: GameNode;
  msgBg: Image;
  confirmTxt: Label;
  sureBtn: GameNode;
  pet: GameNode;
}

/** The longest line, beside a pet and above one. */
const LINE = { beside: 360, above: 226 };
const MARGIN = 26;
const LOWEST = 110;
/** Room for the pet beside its bubble. */
const roomFor = (pet: GameNode) => (pet.visible ? 156 : 0);

/** Makes the bubble as large as its text, with lines of about the same length. */
export function fitToText({ confirmBox, msgBg, confirmTxt, pet }: TalkBubble, line = LINE.beside) {
  confirmTxt.wordWrap = false;
  confirmTxt.autoSize();
  const length = confirmTxt.textWidth / 2;
  // Lines break earlier than they are full.
  const slack = 1.5 * (confirmTxt.fontSize / 2);
  const width = length > line ? length / Math.ceil(length / (line - slack)) + slack : length;
  confirmTxt.wordWrap = true;
  confirmTxt.width = 2 * width + 2;
  const height = confirmTxt.height / 2;
  msgBg.width = width + TAIL + 2 * MARGIN;
  msgBg.height = Math.max(LOWEST, height + 2 * MARGIN);
  confirmTxt.y = (msgBg.height - 10 - height) / 2;
  confirmBox.width = msgBg.width + roomFor(pet);
  confirmBox.height = msgBg.height + 16;
}

/** The pet stands at the side where the node is, and the tail shows who speaks. */
export function turnTo(side: 'left' | 'right', { confirmBox, msgBg, confirmTxt, sureBtn, pet }: TalkBubble) {
  const turned = side === 'right';
  const { width, height } = msgBg;
  const start = turned ? 0 : roomFor(pet);
  msgBg.scaleX = turned ? -1 : 1;
  msgBg.x = turned ? width : start;
  confirmTxt.x = start + (turned ? 0 : TAIL) + MARGIN;
  sureBtn.x = turned ? 30 : start + width - 24;
  sureBtn.y = height - 14;
  // Its tail is kept away from the bubble.
  pet.scaleX = turned ? -1 : 1;
  pet.x = turned ? confirmBox.width - 88 : 88;
  pet.y = confirmBox.height;
}

/** How far the bubble goes to the left of the pet's head: what stands at the right stays in sight. */
const ASIDE = 24;

/** The bubble with its tail at the head of a pet that stands below. Returns where its corner goes. */
export function hangOver(head: Place, bubble: TalkBubble): Place {
  const { confirmBox, msgBg, confirmTxt, sureBtn } = bubble;
  fitToText(bubble, LINE.above);
  const { height } = msgBg;
  const width = msgBg.width - TAIL;
  assign(msgBg, { ...BUBBLE.above, x: 0, scaleX: 1, width, height: height + BUBBLE.tail.height });
  confirmTxt.x = MARGIN;
  assign(sureBtn, { x: width - 24, y: height - 14 });
  assign(confirmBox, { width, height: msgBg.height });
  return { x: head.x - BUBBLE.tail.x - ASIDE, y: head.y - msgBg.height };
}
