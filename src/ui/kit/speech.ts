import { box, picture } from './panels';
import { label } from './text';

/** Room that the tail takes. */
export const TAIL = 28;

/** What somebody at the left says. `msgBg` is the bubble: mirrored, it belongs to somebody at the right. */
export const speechBubble = <const T extends string>(of: { textVar: T; width: number; height: number }) =>
  box(
    {},
    picture('img/dialog/speech.png', {
      var: 'msgBg',
      sizeGrid: '40,44,76,66',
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
