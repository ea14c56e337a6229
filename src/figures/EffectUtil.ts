import type { GameNode } from '../engine/node';
import { clock } from '../engine/time/clock';

interface Effect {
  node: GameNode;
  /** Where the node belongs. */
  home: { x: number; y: number };
  stop(): void;
}

/** Effects of one kind, each moving its node every 50 ms until it is taken off or the node is gone. */
class Effects {
  private running: Effect[] = [];

  /** `move` gets the number of the tick, from 1. */
  start(node: GameNode, move: (tick: number, effect: Effect) => void) {
    let tick = 0;
    // A node that is on the move already is not at home now.
    const home = this.of(node)?.home ?? { x: node.x, y: node.y };
    const effect: Effect = { node, home, stop: () => this.drop(effect) };
    this.running.push(effect);
    clock.every(50, () => (node.destroyed ? effect.stop() : move(++tick, effect)), effect);
  }

  /** The effect of this node that was started first. */
  of(node: GameNode) {
    return this.running.find((effect) => effect.node === node);
  }

  private drop(effect: Effect) {
    this.running = this.running.filter((other) => other !== effect);
    clock.cancelAll(effect);
  }
}

const shakes = new Effects();
const spins = new Effects();

/** How far the node moves at each tick; the four steps repeat. */
const SHAKE = [
  [3, 1],
  [-3, 1],
  [1, -3],
  [-1, -3],
];
const SHAKE_TICKS = 16;

/** How a numeric property goes up and down. */
interface Oscillation<Key extends string = string> {
  props: Key;
  min: number;
  max: number;
  /** The change at each tick. */
  step: number;
  /** True while the value rises. */
  flag: boolean;
  /** How often the value falls to `min`; -1: without end. */
  repeatCount: number;
  onComplete?: () => void;
}

interface Swing extends Oscillation {
  node: GameNode & Record<string, unknown>;
}

/** All swings share one loop. */
const swings = new Map<number, Swing>();
let lastId = 0;

function swingAll() {
  for (const [id, swing] of [...swings]) {
    if (swing.node.destroyed) EffectUtil.removeSpFromId(id);
    else if (swings.has(id)) move(id, swing);
  }
}

function move(id: number, swing: Swing) {
  const { node, props, step, min, max } = swing;
  const value = (node[props] as number) + (swing.flag ? step : -step);
  Object.assign(node, { [props]: value }, props === 'scaleX' && { scaleY: value });
  if (swing.flag) swing.flag = value < max;
  else if (value <= min) {
    swing.flag = true;
    if (swing.repeatCount === -1 || --swing.repeatCount > 0) return;
    EffectUtil.removeSpFromId(id);
    swing.onComplete?.();
  }
}

/** Small effects on any node. They end with the node. */
export const EffectUtil = {
  /** Without end, or for 800 ms; then the node is back at its place. */
  shake(node: GameNode, finite = false, done?: (() => void) | null) {
    shakes.start(node, (tick, { home, stop }) => {
      const ends = finite && tick === SHAKE_TICKS;
      const [x, y] = ends ? [0, 0] : SHAKE[tick % 4];
      node.x = home.x + x;
      node.y = home.y + y;
      if (!ends) return;
      stop();
      done?.();
    });
  },
  removeShake(node: GameNode) {
    shakes.of(node)?.stop();
  },

  /** 20 degrees a second. */
  rotate(node: GameNode) {
    spins.start(node, (tick) => {
      node.rotation = tick;
    });
  },
  removeRotate(node: GameNode) {
    spins.of(node)?.stop();
  },

  /** Returns the number that takes it off again. `scaleX` stands for both scales. */
  loopAttribute<Key extends string>(node: GameNode & Record<Key, number>, oscillation: Oscillation<Key>) {
    if (!swings.size) clock.everyFrames(2, swingAll, swings);
    swings.set(++lastId, { ...oscillation, node });
    return lastId;
  },
  removeSpFromId(id: number) {
    swings.delete(id);
    if (!swings.size) clock.cancel(swingAll, swings);
  },

  /** A black silhouette. */
  getGrayFilter: () => colors(0),
  /** Only the red of the picture. */
  getRedFilter: () => colors(1),
};

/** A colour matrix for the `filters` of a node: this much of the red, and the node's own transparency. */
const colors = (red: number) => [red, ...Array(17).fill(0), 1, 0];
