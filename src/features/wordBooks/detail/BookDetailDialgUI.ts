import { list, type MembersOf, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import type { Cell } from '../../../engine/list/list';
import { purse } from '../../../kit/amounts';
import { sign } from '../../../kit/entry';
import { backdrop, box, creamPanel, picture, SCREEN } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { heading } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

/** The line that stands for the whole book. */
export const LINE = { x: 200, y: 178, length: 900 };
/** One tenth of the line. */
export const STEP = LINE.length / 10;

/** The floor is laid of tiles of this width, side by side. */
export const TILE = 960;

/** At this scale the runners don't reach the islands. */
const RUNNER = 0.88;

/** One tenth of the way, with the chest that waits there. */
const point = () =>
  box(
    // The hand is small: it covers neither the chest nor what stands over the track.
    { width: STEP, height: 130, handFrom: 'above', handAt: { y: 44, scale: 0.7 } },
    picture('img/myword/light.png', {
      var: 'light',
      x: STEP / 2,
      y: 52,
      width: 112,
      height: 112,
      anchorX: 0.5,
      anchorY: 0.5,
      visible: false,
    }),
    picture('img/myword/grayPoint.png', { var: 'bg', x: STEP / 2, y: 94, anchorX: 0.5, anchorY: 0.5 }),
    picture('', { var: 'rewardBox', x: STEP / 2, y: 84, anchorX: 0.5, anchorY: 1, mouseEnabled: true }),
    picture('img/myword/pass.png', {
      var: 'doneImg',
      x: STEP / 2 + 22,
      y: 66,
      width: 34,
      height: 34,
      anchorX: 0.5,
      anchorY: 0.5,
    }),
    heading({ var: 'shareTxt', x: STEP / 2, y: 122, size: 22 }),
  );

export type PointCell = Cell<MembersOf<ReturnType<typeof point>>>;

const star = <const V extends string>(name: V, x: number, y: number) =>
  picture('img/myword/star_g.png', { var: name, x, y, width: 38, height: 38, anchorX: 0.5, anchorY: 0.5 });

/** Beside each island some air is left, so that the first and the last don't touch the edges of the stage. */
const UNIT = { width: 240, middle: 120 };

/** An island in the air, and the stones that lead to the next one. */
const unit = () =>
  box(
    // The hand lies at the edge of the island, right of its name.
    { width: UNIT.width, height: 250, handAt: { x: 176 } },
    picture('img/myword/steps.png', { var: 'stepsImg', x: UNIT.middle + 105, y: 108 }),
    picture('', {
      var: 'themeImg',
      x: UNIT.middle,
      y: 104,
      width: 104,
      height: 104,
      anchorX: 0.5,
      anchorY: 1,
    }),
    picture('img/myword/unitBg.png', { var: 'bg', x: UNIT.middle, y: 84, anchorX: 0.5 }),
    heading({ var: 'titleTxt', x: UNIT.middle, y: 143, size: 22, color: COLOR.soft }),
    heading({ var: 'unitTxt', x: UNIT.middle, y: 170, size: 30 }),
    star('star1', UNIT.middle - 38, 207),
    star('star2', UNIT.middle, 214),
    star('star3', UNIT.middle + 38, 207),
    box({ var: 'aniBox', x: UNIT.middle + 66, y: 112, scale: 0.75 }),
  );

export type UnitCell = Cell<MembersOf<ReturnType<typeof unit>>>;

const track = box(
  { var: 'trackBox' },
  creamPanel({
    x: 14,
    y: 84,
    width: 1272,
    height: 154,
  }),
  heading({ var: 'bookNameTxt', x: 104, y: 118, size: 28 }),
  heading({ text: '单元总量：', x: 104, y: 156, size: 22, color: COLOR.soft }),
  box(
    { var: 'countBox', x: 104, y: 192 },
    heading({ var: 'studyNumTxt', text: '0', x: -4, anchorX: 1, size: 32, color: '#e07a10' }),
    heading({ var: 'totalNumTxt', text: '/0', x: -2, anchorX: 0, size: 26 }),
  ),
  node('Rect', {
    x: LINE.x - 8,
    y: LINE.y - 8,
    width: LINE.length + 16,
    height: 16,
    radius: 8,
    fillColor: '#d8c3a0',
  }),
  node('Rect', {
    var: 'yellowLine',
    x: LINE.x,
    y: LINE.y - 5,
    width: 1,
    height: 10,
    radius: 5,
    fillColor: '#ffb02e',
  }),
  picture('img/myword/flag.png', { var: 'posFlag', x: LINE.x, y: LINE.y + 6, anchorX: 0.19, anchorY: 1 }),
  list({ var: 'pointList', x: LINE.x - STEP / 2, y: LINE.y - 94, repeatX: 11, repeatY: 1 }, point()),
  heading({ var: 'totalWordTxt', text: '(0词)', x: 1206, y: LINE.y, size: 28 }),
);

const OVER_GRASS = { y: -88, edge: '#2f6d1c' };

/** In the lower right corner: the words of the book, to look at and to put on paper. */
const words = box(
  { var: 'wordsBox', mouseThrough: true },
  sign('lookWordBtn', { skin: 'img/myword/words.png', text: '查看整书词表', x: -244, ...OVER_GRASS }),
  sign('totalExportBtn', { skin: 'img/myword/export.png', text: '导出整书词表', x: -86, ...OVER_GRASS }),
);

const floor = box(
  { var: 'floorBox', mouseThrough: true },
  box(
    { var: 'tilesBox' },
    ...[0, 1, 2].map((i) =>
      picture('img/myword/floor.png', { name: `floor${i + 1}`, x: i * TILE, width: TILE }),
    ),
  ),
  box({ var: 'petBox', x: 196, y: 170, scale: RUNNER }),
  box({ var: 'roleAniBox', x: 350, y: 174, scale: RUNNER }),
);

/** A word book as a way to run: its units, and chests along the track. */
export class BookDetailDialgUI extends layout(
  box(
    SCREEN,
    backdrop('img/myword/land.jpg'),
    list(
      {
        var: 'unitList',
        y: 252,
        height: 250,
        repeatY: 1,
        spaceX: 54,
        hScrollBarSkin: 'img/common/vscroll.png',
      },
      unit(),
    ),
    floor,
    track,
    words,
    box(
      { var: 'topSp', mouseThrough: true },
      wayBack('我的词书', 'titleTxt', 560),
      box({ var: 'top_right', mouseThrough: true }, box({ x: 76 }, ...purse)),
    ),
    box({ var: 'levelDetailBox', y: 20, visible: false }),
  ),
) {}
