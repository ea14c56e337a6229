/*
 * Lays out the saucer game in two parts: a world with floor, tower and crates inside scaleBox, and
 * the saucer in front of it, placed on the screen. UfoGame moves and scales both from one Flight,
 * so the world slides and shrinks below the saucer.
 */
import { button } from '../../../kit/buttons';
import { backdrop, box, MIDDLE, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { label } from '../../../kit/text';
import { gameLayout, hearts } from '../frame/gameLayout';
import { TOWER } from './Flight';

export const FOLDER = 'img/smallgmae/ufogame';

/** The places of the answer's parts, from below. */
export const BOXES = [246, 164, 82, 0];
/**
 * In units of the world. Added to BOXES it places the lowest box at 205 + 246 = 451 and the
 * highest at 205.
 */
export const TOWER_TOP = 205;

const wordBox = <const V extends string>(place: V, i: number) =>
  box(
    { y: BOXES[i] },
    picture(`${FOLDER}/wordBox.png`),
    label({ var: place, x: 69.5, y: 41, size: 42, font: FONT.word, bold: true, color: '#ffffff', ...MIDDLE }),
  );

/** The picture of the arrow is mirrored inside, since a press scales the button itself. */
const arrow = <const V extends string>(place: V, x: number, direction: number) =>
  button(
    '',
    { var: place, x, y: 640, width: 110, height: 110 },
    picture(`${FOLDER}/arrow.png`, { x: 55, y: 55, ...MIDDLE, scaleX: direction }),
  );

/**
 * Four copies, beginning at -width, so that there is picture on both sides when the box around
 * them slides.
 */
const strips = (skin: string, width: number, y: number) =>
  [-1, 0, 1, 2].map((i) => picture(`${FOLDER}/${skin}.png`, { x: i * width, y }));

/**
 * scaleBox has its pivot at the tower's x, so its own x is the tower's place on the screen at any
 * zoom. The arrows come after dropArea, to stay within reach while it covers the rest.
 */
export class UfoGameUI extends gameLayout(
  hearts(),
  backdrop(`${FOLDER}/bg.jpg`),
  box({ var: 'bgBox' }, ...strips('hills', 1300, 300)),
  box(
    { var: 'scaleBox', x: TOWER, y: 700, width: 2 * TOWER, height: 700, pivotX: TOWER, pivotY: 700 },
    ...strips('floor', 1300, 464),
    picture(`${FOLDER}/pad.png`, { x: TOWER, y: 545, ...MIDDLE }),
    box(
      { var: 'targetBox', x: TOWER, y: TOWER_TOP, width: 139, height: 328, pivotX: 69.5 },
      wordBox('wordTxt1', 0),
      wordBox('wordTxt2', 1),
      wordBox('wordTxt3', 2),
      wordBox('wordTxt4', 3),
    ),
    box({ var: 'goodsBox' }),
  ),
  box(
    { var: 'ufoBox', width: 212, height: 120, pivotX: 106, mouseThrough: true },
    picture(`${FOLDER}/light.png`, { var: 'ufoLight', x: 106, y: 84, anchorX: 0.5, visible: false }),
    box(
      { var: 'shipBox', x: 106 },
      box({ var: 'roleBox' }),
      picture(`${FOLDER}/saucer.png`, { x: -106, y: 0 }),
    ),
  ),
  box({ var: 'dropArea', x: -700, y: -400, width: 2700, height: 1500, mouseEnabled: true, visible: false }),
  arrow('leftArrow', 560, -1),
  arrow('rightArrow', 740, 1),
) {}
