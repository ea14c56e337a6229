/*
 * Lays out the screen of the typing battle: the scenery, the flames, an empty box for the pet and
 * one for the monsters, and the bar on top. The named parts become fields, through which the
 * battle fills them in and changes them. The field stands after the scenery and before the top
 * bar, so monsters are drawn over the one and under the other.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { progressBar } from '../../../kit/progressBar';
import { title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

/** How long the bar of the pet's strength is. */
export const STRENGTH = 300;

/**
 * The const type parameter keeps the name as a literal such as 'star1', so each star becomes a
 * typed field of its own.
 */
const star = <const V extends string>(place: V, x: number) =>
  picture('img/common/star.png', { var: place, x, y: 42, width: 50, height: 50, ...MIDDLE });

const FLAME = 46;

/** As many flames as the number of the part. */
const difficulty = node(
  'HBox',
  { x: 650, y: 658, space: 12, centers: true, ...MIDDLE },
  title({ text: '难度', size: 28 }),
  list(
    { var: 'flameList', repeatY: 1 },
    box({ width: FLAME, height: FLAME }, picture('img/common/ball.png', { width: FLAME, height: FLAME })),
  ),
);

/** The pet on its hill, and the way on which monsters come. */
export class FingerTrainViewUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/fingerTrain/bg.jpg'),
    picture('img/fingerTrain/islet.png', { x: 190, y: 610, ...MIDDLE }),
    box({ var: 'petBox', x: 190, y: 560 }),
    difficulty,
    node('Box', { var: 'fieldBox' }),
    box(
      { var: 'topsp' },
      wayBack('指法打怪', undefined, 200),
      box(
        { x: 470 },
        star('star1', 0),
        star('star2', 52),
        star('star3', 104),
        progressBar({ maskVar: 'hpBar', x: 150, y: 28, width: STRENGTH, fill: '#ff6a5c' }),
      ),
      box({ var: 'top_right' }, title({ var: 'timeTxt', text: '00:00', x: -80, y: 42, size: 36 })),
    ),
  ),
  type: 'Dialog',
}) {}
