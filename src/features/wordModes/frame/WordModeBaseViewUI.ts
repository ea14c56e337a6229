import { node } from '../../../engine/layout/description';
import { viewLayout } from '../../../engine/layout/layout';
import { button } from '../../../kit/buttons';
import { box, creamPanel, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { monster, NUMBER, pet } from '../../../widgets/playing/fighters';
import { ladder } from '../../../widgets/playing/ladder';

const BOOK = { x: 330, y: 118, width: 640, height: 560 };
/** Texts and pictures that cover the whole stage. */
const MIDDLE = { x: 650, y: 350, anchorX: 0.5, anchorY: 0.5 };
/** As small as it can be seen well: the word needs the room. */
const PICTURE = { width: 290, height: 155 };

/** A number over its name. */
const counter = <const B extends string, const V extends string>(
  place: B,
  name: V,
  text: string,
  x: number,
  color: string,
) =>
  box(
    { var: place, x, y: 10 },
    label({ ...NUMBER, var: name, text: '0', size: 32, color, y: 22 }),
    label({ text, size: 25, color: COLOR.soft, y: 59, anchorX: 0.5, anchorY: 0.5 }),
  );

/** The picture can grow without pushing its neighbours. */
const slot = () =>
  box(
    { width: 38, height: 38 },
    picture('img/wordGame/img_energy_black.png', {
      x: 19,
      y: 19,
      width: 38,
      height: 38,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
  );

/** How far the player is, between the way back and the source of the words. */
const topBar = () =>
  box(
    { var: 'topsp' },
    wayBack('', 'titleTxt', 320),
    box(
      { x: 450 },
      picture('img/wordAdvanture/bubble.png', {
        var: 'countPlate',
        sizeGrid: '28,28,28,28',
        y: -30,
        width: 400,
        height: 134,
      }),
      counter('processBox', 'processTxt', '进度', 68, '#1f7fe0'),
      counter('wrongBox', 'wrongTxt', '错误', 332, COLOR.wrong),
      label({ ...NUMBER, var: 'timeTxt', size: 40, x: 200, y: 29, visible: false }),
      node('HBox', { var: 'powerNode', x: 200, y: 30, anchorX: 0.5, space: 10 }, slot(), slot(), slot()),
    ),
    box(
      { var: 'top_right' },
      node('Rect', {
        var: 'sourcePlate',
        visible: false,
        x: -320,
        y: 18,
        width: 304,
        height: 50,
        radius: 25,
        fillColor: '#0a3a5e',
        alpha: 0.5,
      }),
      label({ var: 'sourceTxt', size: 26, color: COLOR.white, x: -168, y: 43, anchorX: 0.5, anchorY: 0.5 }),
    ),
  );

/** The open book in the middle, on which every mode lays its own things. */
const book = () =>
  box(
    { var: 'mainUI' },
    box(
      { var: 'plBook', x: BOOK.x, y: BOOK.y, mouseThrough: true },
      creamPanel({ width: BOOK.width, height: BOOK.height }),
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
        size: 27,
        bold: true,
        color: COLOR.edge,
        x: BOOK.width / 2,
        y: 31,
        anchorX: 0.5,
        anchorY: 0.5,
        visible: false,
      }),
      box({ var: 'wordImgPoint1', x: (BOOK.width - PICTURE.width) / 2, y: 62 }),
      box({ var: 'wordImgPoint2', x: BOOK.width - PICTURE.width - 30, y: 62 }),
      node(
        'Image',
        {
          var: 'wordImgBg',
          skin: 'img/wordGame/img_frame.png',
          sizeGrid: '36,36,40,36',
          x: (BOOK.width - PICTURE.width) / 2,
          y: 62,
          ...PICTURE,
        },
        picture('', { var: 'wordImg', x: 10, y: 8, width: 270, height: 135 }),
      ),
    ),
  );

/** It lies beside the book: on it, stone and tip would hide the text that the player reads. */
const powerStone = () =>
  node(
    'Image',
    {
      var: 'powerstone',
      skin: 'img/wordGame/blupower.png',
      x: 212,
      y: 182,
      anchorX: 0.5,
      anchorY: 0.5,
      visible: false,
    },
    picture('img/wordGame/bluetip.png', { var: 'powerTip', x: 45, y: 36, anchorX: 0.5, scale: 0.5 }),
  );

/** The stage of every word mode: the player's pet and a monster at both sides of a book. */
export class WordModeBaseViewUI extends viewLayout(
  box(
    { width: 1300, height: 700 },
    node('Rect', { ...MIDDLE, var: 'sky', fillColor: '#a5e4fb' }),
    picture('', { ...MIDDLE, var: 'bg' }),
    // It warns from behind: the answers stay as they are.
    picture('img/newWordGame/警报.png', { ...MIDDLE, var: 'waringImg', alpha: 0.7, visible: false }),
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
    powerStone(),
  ),
) {}
