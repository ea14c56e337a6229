/*
 * Lays out the screen of the cave run: layers of rock from far to near, the floors of three lanes,
 * the player between them, the touch areas and the bar with progress and coins. Nothing here moves
 * by itself. Scenery shifts the five layer boxes to the left and sets them back after one period,
 * so each is built as a row of equal pictures longer than the screen. The heights of the floors
 * come from LANES, which keeps the picture in line with the track.
 */
import { type Description, node } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, MIDDLE, picture, SCREEN } from '../../kit/panels';
import { FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { gameBar, plate, winStar } from '../frame/gameBar';
import { LANES } from './Track';

export const FOLDER = 'img/smallgmae/runninggame';

/** Higher screens see this much more of the rock above and below. */
export const ABOVE = -120;
/** Wider ones see more at both sides. */
const LEFT = -780;
/**
 * With LEFT this spans 2600. A picture 700 wide is laid ceil(2600 / 700) + 1 = 5 times, from -780
 * to 2720; moved left by nearly 700 it still reaches past 2020, so no gap shows at the right.
 */
const RIGHT = 1820;

/** Pictures of a width side by side, enough of them to pass by once their own width. */
const row = (width: number, make: (x: number, i: number) => Description) =>
  Array.from({ length: Math.ceil((RIGHT - LEFT) / width) + 1 }, (_, i) => make(LEFT + i * width, i));

/**
 * Scenery sets only the x of the whole box and wraps it at a width of its own list, so the width
 * given here has to be the same there, or the layer jumps.
 */
const band = <const V extends string>(place: V, skin: string, width: number, y: number) =>
  box({ var: place, width: 1, height: 1 }, ...row(width, (x) => picture(`${FOLDER}/${skin}.png`, { x, y })));

/** Where the picture of a ground begins, below the top of its lane. */
const GROUND = 190;
/**
 * LEFT is -3 * 260, so the edges of the rocks lie on multiples of this width. Scenery relies on
 * that when it rounds the start of the hall up: 1000 becomes 1040, the edge of a rock.
 */
export const ROCK = 260;

/** Solid rock that leaves only the middle lane. */
const rocks = () =>
  box(
    { var: 'hallwayBox', width: 1, height: 1 },
    ...row(ROCK, (x, i) => {
      // Two looks take turns, so the row repeats only after 2 * ROCK = 520, the distance at which
      // Scenery wraps this box.
      const look = i % 2 ? 'A' : 'B';
      // Rock and depth share a box because Scenery shows or hides the direct children of
      // hallwayBox one by one; both pictures have to go together.
      return box(
        { x, width: 1, height: 1 },
        picture(`${FOLDER}/rock${look}.png`, { y: ABOVE }),
        picture(`${FOLDER}/depth${look}.png`, { y: LANES[1].top + GROUND }),
      );
    }),
  );

/**
 * The three areas meet at 222 and 462 without gap or overlap, so a tap between -400 and 1100
 * belongs to one lane.
 */
const touchArea = <const V extends string>(place: V, top: number, bottom: number) =>
  box({ var: place, x: LEFT, y: top, width: RIGHT - LEFT, height: bottom - top });

/**
 * Full width of the pale bar and of the yellow one above it. The yellow one grows by scaleX from 0
 * to 1: at 0.5 it is 270 wide and ends at x = 300.
 */
export const PROGRESS = 540;

/** The question and how far the player has come, and the coins. */
const score = () =>
  box(
    {},
    box(
      { x: -914, y: 12 },
      plate(600),
      title({ var: 'titleTxt', x: 300, y: 24, size: 28 }),
      node('Rect', { x: 30, y: 46, width: PROGRESS, height: 7, fillColor: '#ffffff', alpha: 0.35 }),
      node('Rect', {
        ...{ var: 'progressMask', x: 30, y: 46, width: PROGRESS, height: 7 },
        ...{ fillColor: '#ffd23a', scaleX: 0 },
      }),
      picture(`${FOLDER}/flag.png`, { var: 'flag', y: 54, anchorX: 0.2, anchorY: 1 }),
    ),
    box(
      { x: -300, y: 12 },
      plate(186),
      picture(`${FOLDER}/Coin.png`, { x: 36, y: 30, width: 48, height: 48, ...MIDDLE }),
      title({ var: 'coinTxt', text: 'x0', x: 112, y: 32, size: 28 }),
    ),
  );

/**
 * The order of the children is the order of depth. The rocks come after the floors, to cover the
 * outer lanes. roleBox stands between backBox and frontBox, and between the two pictures of the
 * entrance, so that the player comes out from behind its near side. The touch areas come before
 * targetBox, which leaves playBtn on top of them.
 */
export class RunningGameViewUI extends layout({
  ...box(
    SCREEN,
    backdrop(`${FOLDER}/bg.jpg`),
    band('farBox', 'far', 700, ABOVE),
    band('wallBackSp', 'wall', 900, ABOVE),
    picture(`${FOLDER}/bat.png`, { var: 'batImg', ...MIDDLE }),
    box(
      { var: 'floorBox', width: 1, height: 1 },
      ...[0, 1].flatMap((lane) =>
        row(520, (x) => picture(`${FOLDER}/floor.png`, { x, y: LANES[lane].top + GROUND })),
      ),
      ...row(520, (x) => picture(`${FOLDER}/ground.png`, { x, y: LANES[2].top + GROUND })),
      ...row(520, (x) => picture(`${FOLDER}/ceiling.png`, { x, y: ABOVE })),
    ),
    rocks(),
    picture(`${FOLDER}/brink.png`, { var: 'endHallWay', y: ABOVE }),
    box({ var: 'backBox', width: 1, height: 1 }),
    picture(`${FOLDER}/EntranceBckg.png`, { var: 'startPoint', y: ABOVE }),
    box({ var: 'roleBox', width: 100, height: 200, pivotX: 50 }),
    box({ var: 'frontBox', width: 1, height: 1 }),
    picture(`${FOLDER}/EntranceOverlay.png`, { var: 'startOverly', y: ABOVE }),
    band('nearBox', 'near', 1100, -46),
    node('Animation', { var: 'effectAni', scaleX: 1.6, scaleY: 1.6, ...MIDDLE, visible: false }),
    touchArea('floorBox_t', -400, 222),
    touchArea('floorBox_m', 222, 462),
    touchArea('floorBox_b', 462, 1100),
    box(
      { var: 'targetBox', x: 650, y: 572, visible: false },
      picture(`${FOLDER}/sign.png`, MIDDLE),
      label({ var: 'targetTxt', y: -42, size: 46, font: FONT.title, ...MIDDLE }),
      pillButton({ var: 'playBtn', text: '开始', tone: 'green', y: 40 }),
    ),
    gameBar(score()),
    winStar(),
  ),
  type: 'Dialog',
}) {}
