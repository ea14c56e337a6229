import { LADDER, type WordMode } from '../../core/rules/wordMode';
import { node } from '../../engine/layout/description';
import { box, picture } from '../../kit/panels';

const HEIGHT = 440;
/** Up to six signs have their full size; more of them share the height. */
const STEP = HEIGHT / Math.max(LADDER.length - 1, 5);
const scale = STEP / 88;

const rung = (mode: WordMode, place: number) =>
  picture(`img/wordGame/mode${mode}.png`, {
    var: `modeImg${mode}` as const,
    scale,
    x: 42,
    y: 50 + place * STEP,
    anchorX: 0.5,
    anchorY: 0.5,
  });

/** The modes of a unit in their order, and where the player stands. */
export const ladder = () =>
  box(
    { var: 'modeProgressSp', y: 130 },
    node('Rect', {
      x: -30,
      width: 118,
      height: 100 + (LADDER.length - 1) * STEP,
      radius: 28,
      fillColor: '#0a3a5e',
      alpha: 0.38,
    }),
    picture('img/wordGame/modeflag.png', { var: 'modeFlag', y: 50, anchorY: 0.5, scale }),
    ...LADDER.map(rung),
  );
