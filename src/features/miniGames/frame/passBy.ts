import type { GameNode } from '../../../engine/node';
import type { Screen } from '../../../engine/screen';
import { stage } from '../../../engine/stage';
import { tween } from '../../../engine/time/tween';

const BESIDE = 90;

/** Something crosses the stage again and again, up and down a little, from edge to edge: the world isn't still. */
export function passBy(view: Screen, node: GameNode, y: number, ms = 16_000) {
  const start = view.fromStage(0, 0).x - BESIDE;
  const end = view.fromStage(stage.width, 0).x + BESIDE;
  node.x = start;
  const step = () => {
    node.y = y + 22 * Math.sin(node.x / 60);
  };
  tween(node, { x: end }, ms, { step, done: () => passBy(view, node, y, ms) });
}
