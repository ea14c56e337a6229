import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, picture } from '../../../kit/panels';
import { title } from '../../../kit/text';

/** One level of an island: its ground, the monster that guards it, its number and its units. */
export class WorldIslandViewUI extends viewLayout(
  box(
    { mouseThrough: true },
    picture('', { var: 'floorImg' }),
    box(
      { var: 'signBox' },
      picture('img/worldMap/pole.png', { var: 'poleImg', width: 8 }),
      picture('img/worldMap/number.png', { var: 'numberImg', anchorX: 0.5, anchorY: 0.5, skewY: -20 }),
      title({ var: 'smallIdTxt', size: 34, skewY: -20 }),
      title({ var: 'typeTxt', size: 28, edge: '#8a2f1d', skewY: -20, visible: false }),
    ),
    box(
      { var: 'monsterBox' },
      picture('', { var: 'monsterImg', x: 800, y: 300, width: 170, height: 170, anchorX: 0.5, anchorY: 1 }),
      box({ var: 'bossAni', x: 810, y: 310 }),
    ),
    box({ var: 'tileBox', mouseThrough: true }),
    button('img/worldMap/pre.png', { var: 'preBtn', x: 782, y: 512 }),
    button('img/worldMap/next.png', { var: 'nextBtn', x: 852, y: 470 }),
  ),
) {}
