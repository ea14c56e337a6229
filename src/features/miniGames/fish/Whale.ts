import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import { SkeletonBox } from '../../../figures/SkeletonBox';
import { effectsOf } from '../frame/effectsOf';

const HOME = { x: 1016, y: 586 };
/** Where the whale stays when its open mouth is below a fish. */
const BELOW = { x: 72, y: 176 };
const DIVES = 700;
/** How long the whale shakes its head. */
export const REFUSES = 900;

const effect = effectsOf('fishgame');

/** Leaps out of the sea for a fish, over the ice and the player, and into the sea again. */
export class Whale {
  private readonly figure: SkeletonBox;
  /** How fast the whale eats and dives. */
  pace = 1;

  constructor(
    private readonly node: GameNode,
    ready: () => void,
  ) {
    assign(node, HOME);
    const done = () => {
      this.figure.changeAni('idle_one');
      ready();
    };
    this.figure = node.addChild(
      new SkeletonBox('spine/smallgame/jumpgrid/jingyu.sk', 'appear_one', 0.5, false, done),
    );
  }

  /** The whale leaps to a fish that hangs there. */
  leap(fish: GameNode, ms: number, done: () => void) {
    effect('jump');
    this.figure.changeAni('idle_two');
    assign(this.node, { ...HOME, rotation: 24 });
    tween(this.node, { x: fish.x + BELOW.x, rotation: 0 }, ms);
    tween(this.node, { y: fish.y + BELOW.y }, ms, { ease: 'quadOut', done });
  }

  eat(done: () => void) {
    effect('eat');
    this.figure.setPlayRate(this.pace);
    this.figure.changeAni('eat_two', false, () => this.dive(done));
  }

  /** `done` runs when the whale is out of sight: then it comes up again, and can be called already. */
  private dive(done: () => void) {
    const { node, figure, pace } = this;
    figure.setPlayRate();
    figure.changeAni('idle_two');
    const back = () => {
      assign(node, { ...HOME, rotation: 0 });
      figure.changeAni('appear_two', false, () => figure.changeAni('idle_one'));
      done();
    };
    tween(node, { x: -500, rotation: -46 }, DIVES / pace);
    tween(node, { y: 1100 }, DIVES / pace, { ease: 'quadIn', done: back });
  }

  /** The whale doesn't want that fish. */
  refuse() {
    this.figure.changeAni('refuse', false, () => this.figure.changeAni('idle_one'));
  }
}
