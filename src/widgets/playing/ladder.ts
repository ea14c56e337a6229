import { node } from '../../engine/layout/description';
import { box, picture } from '../../kit/panels';

const LADDER = [0, 7, 3, 1, 4, 2] as const;
const STEP = 82;

const rung = <const M extends number>(mode: M, place: number) =>
  picture(`img/wordGame/mode${mode}.png`, {
    var: `modeImg${mode}` as const,
    x: 44,
    y: 50 + place * STEP,
    anchorX: 0.5,
    anchorY: 0.5,
  });

/** The modes of a unit in their order, and where the player stands. */
export const ladder = () =>
  box(
    { var: 'modeProgressSp', y: 146 },
    node('Rect', {
      x: -30,
      width: 118,
      height: 100 + (LADDER.length - 1) * STEP,
      radius: 28,
      fillColor: '#0a3a5e',
      alpha: 0.38,
    }),
    picture('img/wordGame/modeflag.png', { var: 'modeFlag', y: 50, anchorY: 0.5 }),
    rung(0, 0),
    rung(7, 1),
    rung(3, 2),
    rung(1, 3),
    rung(4, 4),
    rung(2, 5),
  );
