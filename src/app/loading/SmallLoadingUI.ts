/*
 * Describes a full-screen loading dialog as data: a backdrop, a box with a picture and three dots,
 * and a progress bar with a skeleton and a percent text. The dots are tied to the looped motion by
 * number, since `bob` finds its target through the `compId` that `dot` sets.
 */
import { node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { backdrop, box, picture, SCREEN } from '../../kit/panels';
import { title } from '../../kit/text';

/** The dots jump up one after the other, each once in 24 frames. */
const bob = (target: number, ys: readonly number[]) => ({
  target,
  keyframes: { y: ys.map((value, at) => ({ index: at * 8, value, tween: true })) },
});

/**
 * `compId` must equal the `target` of the matching `bob`, or that dot stands still.
 */
const dot = (compId: number, x: number) => picture('img/loading/loading2.png', { compId, x, y: 252 });

/**
 * The four values fall on frames 0, 8, 16 and 24. Dot 3 is up (252) at frame 8, dot 4 at 16. `bar`
 * starts with width 0, one pixel inside `barBg`.
 */
export class SmallLoadingUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/loading/loading.png'),
    box(
      { var: 'loadingBox', x: 495, y: -120 },
      picture('img/loading/loading1.png', { x: 0, y: 209 }),
      dot(2, 256),
      dot(3, 280),
      dot(4, 304),
    ),
    picture('img/common/barbginner.png', {
      var: 'barBg',
      sizeGrid: '14,29,14,29',
      x: 400,
      y: 450,
      width: 500,
      height: 30,
    }),
    picture('img/common/bar.png', {
      var: 'bar',
      sizeGrid: '13,27,13,27',
      x: 401,
      y: 451,
      width: 0,
      height: 28,
    }),
    node('Skeleton', { var: 'pet', x: 401, y: 452, scaleX: 0.6, scaleY: 0.6 }),
    title({ var: 'percentTxt', x: 650, y: 465, size: 24, edge: '#8a4a00' }),
  ),
  type: 'Dialog',
  animations: [
    {
      name: 'ani2',
      id: 1,
      frameRate: 24,
      action: 2,
      nodes: [bob(2, [252, 262, 262, 252]), bob(3, [262, 252, 262, 262]), bob(4, [262, 262, 252, 262])],
    },
  ],
}) {}
