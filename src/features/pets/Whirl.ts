import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import type { GameNode } from '../../engine/node';
import { clock } from '../../engine/time/clock';
import { curve } from '../../engine/time/easing';

const COUNT = 26;
/** How far away the signs begin to circle, and how near they come. */
const FAR = 620;
const NEAR = 150;
/** The signs come one after the other. */
const APART = 220;
/** A circle on the ground, as the eye sees it. */
const FLAT = 0.24;

const between = (from: number, to: number, part: number) =>
  from + (to - from) * Math.min(Math.max(part, 0), 1);

/** Signs of a power that circle the figure in the middle of `around`, before and behind it, ever faster and nearer. */
export class Whirl {
  private readonly signs: Image[];
  private readonly start = clock.now();
  private readonly stop: () => void;

  /** `until`: milliseconds till the signs fall into the middle, a hand's breadth above the ground. */
  constructor(
    private readonly around: GameNode,
    skin: string,
    private readonly until: number,
  ) {
    this.signs = Array.from({ length: COUNT }, () =>
      around.addChild(
        assign(new Image(), { skin, anchorX: 0.5, anchorY: 0.5, alpha: 0, mouseEnabled: false }),
      ),
    );
    clock.fast(around);
    this.stop = clock.everyFrames(1, () => this.move(), around);
  }

  private move() {
    const time = clock.now() - this.start;
    if (time > this.until) return this.end();
    const turns = 0.07 * (time / 1000) + 0.011 * (time / 1000) ** 2;
    const closing = curve('sineInOut')(between(0, 1, time / (this.until * 0.62)));
    const falling = curve('quintIn')(between(0, 1, (time - this.until + 1400) / 1400));
    this.signs.forEach((sign, i) => {
      const angle = 2 * Math.PI * (turns + (i * 7) / COUNT);
      const reach = between(FAR, NEAR + (i % 4) * 26, closing) * (1 - falling);
      const depth = Math.sin(angle);
      const height = between(60 + (i / COUNT) * 330, 110, falling);
      assign(sign, {
        x: Math.cos(angle) * reach,
        y: depth * reach * FLAT - height,
        scale: (0.72 + 0.28 * depth) * (1 - 0.6 * falling),
        rotation: (time / 6 + i * 40) % 360,
        alpha: between(0, 1, (time - i * APART) / 900),
      });
      const zOrder = depth > 0 ? 1 : -1;
      if (sign.zOrder !== zOrder) sign.zOrder = zOrder;
    });
  }

  private end() {
    this.stop();
    clock.slow(this.around);
    for (const sign of this.signs) sign.destroy();
  }
}
