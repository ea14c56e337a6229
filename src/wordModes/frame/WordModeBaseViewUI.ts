/*
 * Describes the node tree on which the word modes play, in a design space of 1300 by 700. Each
 * `var` names a node that the view class built on this layout reaches as a field, so renaming one
 * breaks code there. Later children lie over earlier ones, which puts the power stone above book
 * and bars. Parts that depend on the mode or the moment, such as monster, clock, warning and speed
 * buttons, start hidden and are switched on by that class. It also slides book, pet and monster by
 * changing their x and y, so the positions given here are where an entrance ends.
 */
import { node } from '../../engine/layout/description';
import { viewLayout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { box, picture } from '../../kit/panels';
import { COLOR, FONT } from '../../kit/style';
import { label, title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';

/**
 * Centred on the stage: 330 + 640 / 2 = 650. Children of the book count from its corner, so they
 * travel with it when it slides. The inner page leaves 18 at both sides and, with 52 above and a
 * height of 560 - 82 = 478, 30 below.
 */
const BOOK = { x: 330, y: 118, width: 640, height: 560 };
/** These cover the whole stage. */
const MIDDLE = { x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 };
/**
 * Size of the frame, from which both picture places follow: (640 - 340) / 2 = 150 for the middle
 * and 640 - 340 - 28 = 272 for the right. The picture inside is 320 by 160, so that the frame's
 * edge shows around it.
 */
const PICTURE = { width: 340, height: 180 };

/** The title font writes a zero like an empty box. */
const NUMBER = { font: FONT.word, bold: true, anchorX: 0.5, anchorY: 0.5 } as const;

/** A number over its name. */
const counter = <const V extends string>(name: V, text: string, x: number, color: string) =>
  box(
    { x, y: 10 },
    label({ ...NUMBER, var: name, text: '0', size: 32, color, y: 22 }),
    label({ text, size: 20, color: COLOR.soft, y: 58, anchorX: 0.5, anchorY: 0.5 }),
  );

/** The picture can grow without pushing its neighbours. */
const slot = () =>
  box(
    { width: 38, height: 38 },
    picture('img/wordGame/img_energy_black.png', {
      ...{ x: 19, y: 19, width: 38, height: 38, anchorX: 0.5, anchorY: 0.5 },
    }),
  );

/** How far the player is, between the way back and where the words come from. */
const topBar = () =>
  box(
    { var: 'topsp' },
    wayBack('', 'titleTxt', 320),
    box(
      { x: 450 },
      picture('img/wordAdvanture/bubble.png', { sizeGrid: '28,28,28,28', y: -30, width: 400, height: 134 }),
      counter('processTxt', '进度', 68, '#1f7fe0'),
      counter('wrongTxt', '错误', 332, COLOR.wrong),
      label({
        ...NUMBER,
        var: 'timeTxt',
        size: 40,
        x: 200,
        y: 29,
        visible: false,
      }),
      node('HBox', { var: 'powerNode', x: 200, y: 30, anchorX: 0.5, space: 10 }, slot(), slot(), slot()),
    ),
    box(
      { var: 'top_right' },
      node('Rect', { x: -320, y: 18, width: 304, height: 50, radius: 25, fillColor: '#0a3a5e', alpha: 0.5 }),
      label({ var: 'sourceTxt', size: 25, color: COLOR.white, x: -168, y: 43, anchorX: 0.5, anchorY: 0.5 }),
    ),
  );

/** Both stand on the same ground, their places being the middle of their feet. */
const pet = () => box({ var: 'petBox', x: 50, y: 334, scaleX: 1.3, scaleY: 1.3 });

/**
 * The feet are at 160 + 460 = 620. The pet, put at 220 in a box scaled by 1.3, comes to 334 + 286
 * = 620 as well, so moving one means moving the other. The health bar sits in the same box and
 * slides along with the monster; its filling is inset by 18 at both sides, 210 - 36 = 174 wide at
 * full health.
 */
const monster = () =>
  box(
    { var: 'monsterBox', x: 970, y: 160, visible: false },
    box(
      { var: 'monsterAniBox', x: 125, y: 460, scaleX: 1.3, scaleY: 1.3 },
      picture('', { var: 'monsterImg', anchorX: 0.5, anchorY: 1 }),
    ),
    box(
      { var: 'hpBox', x: 20 },
      title({ var: 'monsterName', size: 24, edge: '#7a1d16', x: 105, y: 14 }),
      picture('img/common/barbginner.png', { sizeGrid: '14,29,14,29', y: 34, width: 210, height: 34 }),
      picture('img/wordGame/hpbar.png', {
        var: 'totalHpBar',
        sizeGrid: '12,12,12,12',
        x: 18,
        y: 39,
        width: 174,
        height: 24,
      }),
      title({ ...NUMBER, var: 'hpLabel', size: 22, edge: '#7a1d16', x: 105, y: 50 }),
      title({ ...NUMBER, var: 'dtHpLabel', size: 54, edge: '#a8211a', x: 105, y: 80, visible: false }),
    ),
  );

/** The open book in the middle, on which every mode lays its own things. */
const book = () =>
  box(
    { var: 'mainUI' },
    box(
      { var: 'plBook', x: BOOK.x, y: BOOK.y, mouseThrough: true },
      picture('img/dialog/popup_bg.png', {
        sizeGrid: '44,44,56,44',
        width: BOOK.width,
        height: BOOK.height,
      }),
      picture('img/dialog/innerbg.png', {
        sizeGrid: '30,30,30,30',
        x: 18,
        y: 52,
        width: BOOK.width - 36,
        height: BOOK.height - 82,
      }),
      picture('img/wordGame/booktag.png', { var: 'imgBookTag', x: 566, y: 30, visible: false }),
      label({
        var: 'modeTipTxt',
        size: 24,
        bold: true,
        color: COLOR.edge,
        x: BOOK.width / 2,
        y: 31,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
      }),
      box({ var: 'wordImgPoint1', x: (BOOK.width - PICTURE.width) / 2, y: 66 }),
      box({ var: 'wordImgPoint2', x: BOOK.width - PICTURE.width - 28, y: 66 }),
      node(
        'Image',
        {
          var: 'wordImgBg',
          skin: 'img/wordGame/img_frame.png',
          sizeGrid: '36,36,40,36',
          x: (BOOK.width - PICTURE.width) / 2,
          y: 66,
          ...PICTURE,
        },
        picture('', { var: 'wordImg', x: 10, y: 8, width: 320, height: 160 }),
      ),
    ),
  );

/**
 * Modes from top to bottom. Only the length is read, for the height of the backdrop; the rungs are
 * written out in ladder() and must be kept in step with this list by hand.
 */
const LADDER = [0, 7, 3, 1, 4, 2] as const;
/**
 * Distance between the middles of two rungs. Six rungs span 5 * 82 = 410, and with 50 above and
 * below the backdrop is 510 high.
 */
const STEP = 82;

/**
 * The type parameter keeps the mode a literal, so that each picture gets a field name of its own,
 * such as modeImg3. The stage looks that name up and copies its y to the flag, which works because
 * both have the same parent and are anchored at their middle. Mode 3 at place 2 stands at 50 + 2 *
 * 82 = 214.
 */
const rung = <const M extends number>(mode: M, place: number) =>
  picture(`img/wordGame/mode${mode}.png`, {
    var: `modeImg${mode}` as const,
    x: 44,
    y: 50 + place * STEP,
    anchorX: 0.5,
    anchorY: 0.5,
  });

/** The modes of a unit in their order, and where the player stands. */
const ladder = () =>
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

/** The stage of every word mode: the player's pet and a monster at both sides of a book. */
export class WordModeBaseViewUI extends viewLayout(
  box(
    { width: 1300, height: 700 },
    node('Rect', { ...MIDDLE, var: 'sky', fillColor: '#a5e4fb' }),
    picture('', { ...MIDDLE, var: 'bg' }),
    pet(),
    monster(),
    ladder(),
    book(),
    box(
      { var: 'aniSetBox', visible: false },
      button('img/wordAdvanture/ratex1.png', { var: 'aniRateSet', x: -44, y: 566 }),
      button('img/wordAdvanture/playmode.png', { var: 'aniSwitch', x: -44, y: 644 }),
    ),
    topBar(),
    picture('img/newWordGame/警报.png', {
      ...MIDDLE,
      var: 'waringImg',
      alpha: 0.7,
      visible: false,
    }),
    node(
      'Image',
      // Beside the book: on it, stone and tip would hide what the player reads.
      {
        ...{ var: 'powerstone', skin: 'img/wordGame/blupower.png', x: 212, y: 182 },
        ...{ anchorX: 0.5, anchorY: 0.5, visible: false },
      },
      picture('img/wordGame/bluetip.png', {
        var: 'powerTip',
        x: 45,
        y: 36,
        anchorX: 0.5,
        scaleX: 0.5,
        scaleY: 0.5,
      }),
    ),
  ),
) {}
