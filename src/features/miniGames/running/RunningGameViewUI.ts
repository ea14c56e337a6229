import { node } from '../../../engine/layout/description';
import { button, pillButton } from '../../../kit/buttons';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { gameLayout, plate } from '../frame/gameLayout';
import { skies } from '../frame/skies';
import { LANES } from './Track';

export const FOLDER = 'img/smallgmae/runninggame';

/** Higher screens see this much more of the rock above and below. */
export const ABOVE = -120;
/** Wider screens see more at both sides. */
export const LEFT = -780;
export const RIGHT = 1820;

/** Where the picture of a ground begins, below the top of its lane. */
export const GROUND = 190;
export const ROCK = 260;

/** Solid rock that leaves only the middle lane. */
const rocks = () =>
  box(
    { var: 'hallwayBox', width: 1, height: 1 },
    ...Array.from({ length: (RIGHT - LEFT) / ROCK + 1 }, (_, i) => {
      const look = i % 2 ? 'A' : 'B';
      return box(
        { x: LEFT + i * ROCK, width: 1, height: 1 },
        picture(`${FOLDER}/rock${look}.png`, { y: ABOVE }),
        picture(`${FOLDER}/depth${look}.png`, { y: LANES[1].top + GROUND }),
      );
    }),
  );

const touchArea = <const V extends string>(place: V, top: number, bottom: number) =>
  box({ var: place, x: LEFT, y: top, width: RIGHT - LEFT, height: bottom - top });

/** The question takes the left part of its plate, the way to the star the right one. */
export const QUESTION = 340;
export const PROGRESS = 200;
const WAY = { x: 372, y: 32, width: PROGRESS, height: 8 };

/** The question and how far the player has come, and the coins. */
const score = () =>
  box(
    {},
    box(
      { x: -914, y: 12, width: 600, height: 60 },
      plate(600),
      title({ var: 'titleTxt', x: 18 + QUESTION / 2, y: 32, size: 28 }),
      node('Rect', { ...WAY, fillColor: '#ffffff', alpha: 0.35 }),
      node('Rect', { var: 'progressMask', ...WAY, fillColor: '#ffd23a', scaleX: 0 }),
      picture(`${FOLDER}/flag.png`, { var: 'flag', y: WAY.y + 9, anchorX: 0.2, anchorY: 1 }),
    ),
    box(
      { x: -300, y: 12 },
      plate(186),
      picture(`${FOLDER}/Coin.png`, { x: 36, y: 30, width: 48, height: 48, ...MIDDLE }),
      title({ var: 'coinTxt', text: 'x0', x: 112, y: 32, size: 28 }),
    ),
  );

export class RunningGameViewUI extends gameLayout(
  score(),
  skies(FOLDER),
  box({ var: 'worldBox' }),
  picture(`${FOLDER}/bat.png`, { var: 'batImg', ...MIDDLE }),
  rocks(),
  picture(`${FOLDER}/brink.png`, { var: 'endHallWay', y: ABOVE }),
  box({ var: 'backBox', width: 1, height: 1 }),
  picture(`${FOLDER}/EntranceBckg.png`, { var: 'startPoint', y: ABOVE }),
  box({ var: 'roleBox', width: 100, height: 200, pivotX: 50 }),
  box({ var: 'frontBox', width: 1, height: 1 }),
  picture(`${FOLDER}/EntranceOverlay.png`, { var: 'startOverly', y: ABOVE }),
  box({ var: 'nearBox' }),
  node('Animation', { var: 'effectAni', scaleX: 1.6, scaleY: 1.6, ...MIDDLE, visible: false }),
  touchArea('floorBox_t', -400, 222),
  touchArea('floorBox_m', 222, 462),
  touchArea('floorBox_b', 462, 1100),
  box({ var: 'handBox', x: 480, width: 100, height: 100, visible: false }),
  box(
    { var: 'targetBox', x: 650, y: 572, visible: false },
    picture(`${FOLDER}/sign.png`, MIDDLE),
    label({ var: 'targetTxt', y: -42, size: 46, font: FONT.title, ...MIDDLE }),
    pillButton({ var: 'playBtn', text: '开始', y: 40 }),
    button('img/wordGame/horn.png', { var: 'reSoundBtn', x: -190, y: 38, playSound: false }),
  ),
) {}
