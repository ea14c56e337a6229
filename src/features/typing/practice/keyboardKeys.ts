/*
 * Draws the keys of a keyboard onto a given node and lets one of them at a time pulse. The
 * constructor adds a child for each key under the key's own name, and point later finds it by that
 * name.
 */
import type { KeyPlace } from '../../../core/state/LoadedTables';
import { buildNode } from '../../../engine/layout/build';
import type { GameNode } from '../../../engine/node';
import { stopTweens, tween } from '../../../engine/time/tween';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

/**
 * The last character of the finger picks the picture, so a finger ending in 2 uses key2.png.
 */
const key = ({ name, x, y, finger }: Omit<KeyPlace, 'andriodCode'>) =>
  box(
    { name, x: x + 30, y: y + 30 },
    picture(`img/fingerPractice/key${finger.slice(-1)}.png`, { width: 66, height: 66, ...MIDDLE }),
    label({ text: name, y: -3, size: 32, font: FONT.word, bold: true, ...MIDDLE }),
  );

/** The letters of a keyboard, each in the colour of the finger that presses it. */
export class KeyboardKeys {
  private shown?: GameNode;

  constructor(
    private readonly place: GameNode,
    keys: readonly Omit<KeyPlace, 'andriodCode'>[],
  ) {
    for (const each of keys) place.addChild(buildNode(key(each), 'keyboard'));
  }

  /** This key pulses; none when the practice is over. */
  point(name?: string) {
    // A pulse restarts itself without end, so it is stopped before the scale is reset; otherwise
    // the tween would overwrite the 1.
    if (this.shown) {
      stopTweens(this.shown);
      this.shown.scale = 1;
    }
    this.shown = (name && this.place.child(name)) || undefined;
    if (this.shown) pulse(this.shown);
  }
}

/**
 * One round takes 500 ms: a jump to 1.15, a wait of 150 ms, then 350 ms of shrinking to 0.85.
 */
function pulse(node: GameNode) {
  node.scale = 1.15;
  tween(node, { scaleX: 0.85, scaleY: 0.85 }, 350, { delay: 150, done: () => pulse(node) });
}
