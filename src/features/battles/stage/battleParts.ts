import { type Description, node } from '../../../engine/layout/description';
import { backButton, button } from '../../../kit/buttons';
import { BACKDROP, box, creamPanel, picture } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { label, title } from '../../../kit/text';
import { NUMBER } from '../../../widgets/playing/fighters';

/** The ground on which the battle is fought. */
export const ground = () => picture('', { var: 'bgImg', ...BACKDROP });

/** The way back, the name of the game, and where its words come from; in the middle the counts of the battle. */
export const topBar = <const C extends Description>(name: string, counts: C) =>
  box(
    { var: 'topsp' },
    counts,
    box(
      { var: 'top_left' },
      backButton({ var: 'returnBtn' }),
      title({ var: 'titleImg', text: name, x: 104, y: 40, size: 36, anchorX: 0 }),
    ),
    box(
      { var: 'top_right' },
      node(
        'Image',
        {
          var: 'titleBg',
          skin: 'img/wordAdvanture/word_0025_status_bg.png',
          sizeGrid: '25,25,25,25',
          runtime: 'runTime/AutoSizeImgRunTime',
          x: -92,
          y: 43,
          anchorX: 1,
          anchorY: 0.5,
          visible: false,
        },
        label({ var: 'sourceTxt', size: 26, color: COLOR.white, y: 25, anchorY: 0.5 }),
      ),
      button('img/common/问题.png', { var: 'helpBtn', x: -48, y: 43 }),
    ),
  );

const COUNT = { anchorX: 0.5, anchorY: 0.5, space: 6, centers: true };

/** One of the counts on the board, and what stands beside it. */
export const count = <const V extends string, const C extends readonly Description[]>(
  name: V,
  color = '#1f7fe0',
  ...beside: C
) => node('HBox', COUNT, label({ var: name, size: 26, bold: true, color }), ...beside);

/** Hangs from the upper edge: a time between two counts. */
export const scoreBoard = <const L extends Description, const R extends Description>(
  left: L,
  right: R,
  width = 400,
) =>
  box(
    { x: 650 - width / 2 },
    picture('img/wordAdvanture/bubble.png', { sizeGrid: '28,28,28,28', y: -30, width, height: 118 }),
    box({ x: width / 4 - 20, y: 42 }, left),
    label({ ...NUMBER, var: 'timeTxt', text: '00:00', size: 40, x: width / 2, y: 40 }),
    box({ x: (width * 3) / 4 + 20, y: 42 }, right),
  );

export const CARD = { width: 440, height: 306 };

/** The word: its picture, its meaning, and a horn to hear it. `writeOnCard` shares out the room. */
export const wordCard = () =>
  box(
    { var: 'contentBox', x: 650, ...CARD, anchorX: 0.5 },
    creamPanel(CARD),
    picture('img/wordGame/img_frame.png', {
      var: 'contentFrame',
      sizeGrid: '36,36,40,36',
      x: 24,
      y: 20,
      width: 392,
      height: 212,
    }),
    picture('', { var: 'contentImg', x: 36, y: 30, width: 368, height: 184 }),
    label({
      var: 'chineseTxt',
      bold: true,
      anchorX: 0.5,
      anchorY: 0.5,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
    button('img/wordGame/horn.png', { var: 'soundBtn', x: 392, y: 258 }),
  );
