import type { Image } from '../engine/image';
import type { Props } from '../engine/layout/description';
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
} as const;

/** A bubble to put words and pictures on, its speaker at the left. */
export const bubbleBeside = <const V extends string | undefined = undefined>(props: Props<Image, V>) =>
  picture<V>(BUBBLE.beside.skin, { sizeGrid: BUBBLE.beside.sizeGrid, ...props } as Props<Image, V>);

/** A bubble to put words and pictures on, its speaker below: the tail points to 0. */
export const bubbleAbove = <const V extends string | undefined = undefined>(
  props: Props<Image, V> & { height: number },
) =>
  picture<V>(BUBBLE.above.skin, {
    sizeGrid: BUBBLE.above.sizeGrid,
    x: -BUBBLE.tail.x,
    y: -props.height,
    ...props,
  } as Props<Image, V>);

/** What somebody at the left says. `msgBg` is the bubble: mirrored, it belongs to somebody at the right. */
export const speechBubble = <const T extends string>(of: { textVar: T; width: number; height: number }) =>
  box(
    {},
    bubbleBeside({ var: 'msgBg', width: of.width, height: of.height }),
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

const SAID = { width: 292, height: 176 };

/** What somebody below says. The tail points to 0. */
export const saidAbove = <const T extends string>(textVar: T) =>
  [
    bubbleAbove(SAID),
    label({
      var: textVar,
      x: 20 - BUBBLE.tail.x,
      y: 16 - SAID.height,
      width: SAID.width - 40,
      height: 116,
      size: 22,
      leading: 5,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
  ] as const;
