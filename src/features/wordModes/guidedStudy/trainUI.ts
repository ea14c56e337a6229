import { list, node } from '../../../engine/layout/description';
import { box, picture } from '../../../kit/panels';
import { FONT } from '../../../kit/style';
import { title } from '../../../kit/text';

/** The wheels of the train stand on the rails at `RAILS`; all other places are reckoned from there. */
export const RAILS = 600;
const HEAD = { width: 262, height: 177 };
const CAR = { width: 176, height: 140 };
export const BLOCK = { waiting: '#7688cf', heard: '#5fe236', width: 134, height: 88 };
/** The letters of a piece, which get smaller where it is long. */
export const PIECE = { size: 50, width: 118 };

const RAIL = 650;

/** The rails go on beyond the design, on stages of all shapes. */
export const track = () =>
  box(
    { y: RAILS - 1, mouseEnabled: false },
    ...[-1, 0, 1, 2].map((i) => picture('img/newWordGame/rails.png', { x: i * RAIL })),
  );

/** A cart with a block, on which a piece of the word stands. */
const carriage = () =>
  box(
    // A hand from the right would lie on the next one.
    { ...CAR, mouseEnabled: true, handFrom: 'above' },
    box(
      { var: 'block', x: (CAR.width - BLOCK.width) / 2, y: 2, width: BLOCK.width, height: BLOCK.height },
      node('Rect', {
        var: 'face',
        width: BLOCK.width,
        height: BLOCK.height,
        radius: 16,
        fillColor: BLOCK.waiting,
        lineColor: '#ffd300',
        lineWidth: 6,
      }),
      title({
        var: 'txt',
        font: FONT.word,
        bold: true,
        size: PIECE.size,
        edge: '#2a3775',
        x: BLOCK.width / 2,
        y: BLOCK.height / 2 - 4,
      }),
    ),
    node('Skeleton', {
      var: 'trainBody',
      url: 'spine/huoCheXiang.sk',
      x: CAR.width / 2,
      y: CAR.height,
      scaleX: 0.19,
      scaleY: 0.19,
    }),
    picture('img/newWordGame/lampOff.png', {
      var: 'lamp',
      x: CAR.width / 2,
      y: CAR.height - 47,
      anchorX: 0.5,
      anchorY: 0.5,
      scaleX: 0.8,
      scaleY: 0.8,
    }),
  );

/** The locomotive draws the carriages to the left. The player's pet drives it. */
export const train = () =>
  box(
    { var: 'trainBox', y: RAILS - HEAD.height },
    box(
      { var: 'trainHeadBox', width: HEAD.width, height: HEAD.height },
      picture('img/newWordGame/beam.png', { var: 'beam', x: -212, y: -17, visible: false }),
      box({ var: 'driverBox', x: 203, y: 108, scaleX: 0.58, scaleY: 0.58 }),
      node('Skeleton', {
        var: 'locomotive',
        url: 'spine/huoCheTou.sk',
        x: 134,
        y: HEAD.height,
        scaleX: 0.17,
        scaleY: 0.17,
      }),
    ),
    list({ var: 'splitList', x: HEAD.width, y: HEAD.height - CAR.height, repeatY: 1 }, carriage()),
  );
