import { assign } from '../../engine/assign';
import type { Label } from '../../engine/text/label';
import { setTone } from '../../kit/buttons';
import type { ButtonRunTime } from '../../kit/runTime/ButtonRunTime';
import { LEAVE } from '../../kit/wording';

const MIDDLE = 650;
const GAP = 30;
const MAIN = { width: 270, height: 88 };
const ASIDE = { width: 224, height: 74 };

export type Way = readonly [button: ButtonRunTime, caption: Label, text: string | undefined];

/**
 * The buttons under a result, side by side in the middle of the stage. Children who don't read yet find their way by its
 * side and colour: what leaves stands on the left, what goes on on the right, larger and orange. A way without a text
 * isn't there.
 */
export function lineUp(...ways: Way[]) {
  for (const [button, , text] of ways) button.visible = !!text;
  const shown = ways.filter(([{ visible }]) => visible);
  for (const [i, [button, caption, text]] of shown.entries()) {
    const isMain = i === shown.length - 1;
    const { width, height } = isMain ? MAIN : ASIDE;
    assign(button, { width, height });
    assign(caption, { text, x: width / 2, y: height / 2 - 4 });
    setTone(button, caption, isMain ? 'orange' : text === LEAVE ? 'blue' : 'green');
  }
  const length = shown.reduce((sum, [{ width }]) => sum + width + GAP, -GAP);
  let end = MIDDLE - length / 2;
  for (const [button] of shown) {
    button.x = end + button.width / 2;
    end += button.width + GAP;
  }
}
