import { box, picture } from './panels';
import { label } from './text';

/** Room that the tail takes. */
export const TAIL = 28;

/** Bubbles by where their speaker is: at the left, or below with the head at `tail`. */
export const BUBBLE = {
  beside: { skin: 'img/dialog/speech.png', sizeGrid: '40,44,76,66' },
  above: { skin: 'img/dialog/speechAbove.png', sizeGrid: '40,44,76,116' },
  /** Where the tail of the lower bubble points to, from its left end, and how high the tail is. */
  tail: { x: 108, height: 28 },
};

/** What somebody at the left says. `msgBg` is the bubble: mirrored, it belongs to somebody at the right. */
export const speechBubble = <const T extends string>(of: { textVar: T; width: number; height: number }) =>
  box(
    {},
    picture(BUBBLE.beside.skin, {
      var: 'msgBg',
      sizeGrid: BUBBLE.beside.sizeGrid,
      width: of.width,
      height: of.height,
    }),
    label({
      var: of.textVar,
      x: TAIL + 22,
      y: 16,
      width: of.width - TAIL - 44,
      height: of.height - 44,
      size: 26,
      leading: 6,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
  );

const SAID = { width: 280, height: 176 };

/** What somebody below says. The tail points to 0. */
export const saidAbove = <const T extends string>(textVar: T) =>
  [
    picture(BUBBLE.above.skin, {
      ...{ x: -BUBBLE.tail.x, y: -SAID.height, sizeGrid: BUBBLE.above.sizeGrid },
      ...SAID,
    }),
    label({
      ...{ var: textVar, x: 20 - BUBBLE.tail.x, y: 16 - SAID.height, width: SAID.width - 40, height: 116 },
      ...{ size: 23, leading: 5, align: 'center', valign: 'middle', wordWrap: true },
    }),
  ] as const;
