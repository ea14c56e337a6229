/*
 * Sets out six level buttons in two rows of three, each with a hidden badge. SpellStudyView finds
 * the badge by its name `passIcon` and shows it once the level is passed.
 */
import { courseNames } from '../../../core/tables/courseNames';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { purseCorner, wayBack } from '../../../kit/topBar';

const [WIDTH, HEIGHT] = [400, 274];

/**
 * Column is `nr % 3`, row is `nr < 3`: level 4 gets x 650 + (1 - 1) * 400 = 650 and y 246 + 274 =
 * 520.
 */
const level = <const N extends 0 | 1 | 2 | 3 | 4 | 5>(nr: N, skin: string) =>
  button(
    `img/newSpell/${skin}.png`,
    { var: `modeBtn${nr}` as const, x: 650 + ((nr % 3) - 1) * WIDTH, y: nr < 3 ? 246 : 246 + HEIGHT },
    picture('img/newSpell/pass.png', { name: 'passIcon', x: 306, y: 32, ...MIDDLE, visible: false }),
  );

/** The six levels of the spelling course. */
export class SpellStudyViewUI extends viewLayout(
  box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    level(0, '预备级'),
    level(1, '一级'),
    level(2, '二级'),
    level(3, '三级'),
    level(4, '四级'),
    level(5, '五级'),
    box({ var: 'topsp' }, wayBack(courseNames.spelling), purseCorner),
  ),
) {}
