import { node } from '../../../../engine/layout/description';
import { avatar } from '../../../../kit/avatar';
import { backButton, button, pillButton } from '../../../../kit/buttons';
import { box, picture } from '../../../../kit/panels';
import { progressBar } from '../../../../kit/progressBar';
import { title } from '../../../../kit/text';

const EDGE = '#0b4a7a';
export const EXP_LENGTH = 198;

/** How far the player is; the server doesn't tell it of friends. */
const level = box(
  { var: 'expSp' },
  progressBar({
    maskVar: 'expBar',
    x: 106,
    y: 74,
    width: EXP_LENGTH,
    height: 20,
    fill: '#ffb52e',
    track: '#0a3a5e',
  }),
  title({ var: 'roleExpTxt', x: 106 + EXP_LENGTH / 2, y: 84, size: 24, edge: EDGE }),
  node('Circle', { x: 82, y: 82, radius: 17, fillColor: '#ff9a1f', lineColor: '#ffffff', lineWidth: 3 }),
  title({ var: 'levelTxt', x: 82, y: 82, size: 24 }),
);

/** Whose house it is. */
const owner = box(
  { x: 96 },
  picture('img/mainview/nameplate.png', { sizeGrid: '36,36,36,36', x: 12, y: 8, width: 308, height: 94 }),
  ...avatar({ face: 'photoFrame', x: 55, y: 52, size: 70 }),
  title({
    var: 'userName',
    x: 106,
    y: 28,
    width: 200,
    size: 25,
    anchorX: 0,
    edge: EDGE,
    overflow: 'hidden',
  }),
  title({ var: 'ceTxt', x: 106, y: 56, size: 24, anchorX: 0, edge: EDGE }),
  level,
);

/** The owner of the house, and the ways out. */
export const topBar = box(
  { var: 'topBox' },
  // A hand from below would cover what tells of the visitors.
  box({ var: 'top_left' }, backButton({ handFrom: 'right' }), owner),
  box(
    { var: 'top_right', x: 1300 },
    pillButton({ var: 'myHouseBtn', text: '我的小屋', x: -208, y: 60, width: 200 }),
    button('img/common/问题.png', { var: 'helpBtn', x: -60, y: 60 }),
  ),
);
