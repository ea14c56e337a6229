import type { GameNode } from '../node';
import { clock } from './clock';
import { type TweenOptions, tween } from './tween';

type Moves = Partial<Record<'x' | 'y' | 'scaleX' | 'scaleY' | 'rotation' | 'alpha', number>>;

/** `await moved(card, { x: 650 }, 300)` */
export const moved = (node: GameNode, to: Moves, ms: number, options: TweenOptions = {}) =>
  new Promise<void>((done) => tween(node, to, ms, { ...options, done }));

/** Gives the player time to look at what is there. */
export const passed = (ms: number, owner: GameNode) =>
  new Promise<void>((over) => clock.after(ms, over, owner));
