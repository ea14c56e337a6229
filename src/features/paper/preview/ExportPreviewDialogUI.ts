/*
 * Lays out the export screen: four sheets, dots that mark the chosen one, the buttons at the foot,
 * the code of a finished file and the waiting panel. ExportPreviewDialog switches these parts and
 * moves the foot to the lower edge of the stage. All sheets start on the same spot with the cards
 * added last; the Carousel spreads them out once they are filled.
 */
import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { BACKDROP, backdrop, box, creamPanel, MIDDLE, picture, SCREEN } from '../../../kit/panels';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { PAGE } from '../sheets/paper';

/**
 * Anchored in its middle, so that a sheet keeps its centre when the Carousel scales it. The type
 * parameter keeps the name as a literal instead of widening it to string.
 */
const page = <const V extends string>(name: V) =>
  box({ var: name, ...PAGE, x: 650, y: 503, anchorX: 0.5, anchorY: 0.5 });

/**
 * Placed from the middle of pointBox: -66, -22, 22 and 66 stand 44 apart and even on both sides.
 */
const dot = <const V extends string>(name: V, x: number) =>
  picture('img/wordExport/pointBg.png', { var: name, x, ...MIDDLE });

/** From the lower edge of the stage up. */
const BUTTON = { x: 650, y: -50, width: 260, height: 76, size: 34 };

/** The code that phones read to get the file. */
const code = box(
  { var: 'qcodeBox', x: 980, y: 262, visible: false },
  creamPanel({ width: 250, height: 326 }),
  node('Rect', { x: 25, y: 25, width: 200, height: 200, radius: 10, fillColor: '#ffffff' }),
  picture('', { var: 'qcodeImg', x: 33, y: 33, width: 184, height: 184 }),
  label({ text: '扫码下载pdf', x: 125, y: 263, ...MIDDLE, size: 22, bold: true }),
);

/**
 * Its visibility is read as well as set: while it shows, ExportPreviewDialog takes no new order
 * and the sheets don't turn. The three seconds in yujiTxt are only the first text, replaced when
 * awaitFile reports a time. The shade has its own name because onResize() fits it to the
 * background.
 */
const waiting = box(
  { var: 'exportingBox', visible: false, width: 1300, height: 700, mouseEnabled: true },
  node('Rect', { var: 'exportingBg', ...BACKDROP, fillColor: '#0a2540', alpha: 0.62, mouseEnabled: true }),
  creamPanel({ x: 430, y: 150, width: 440, height: 420 }),
  picture('img/dialog/innerbg.png', { sizeGrid: '30,30,30,30', x: 454, y: 206, width: 392, height: 240 }),
  picture('img/dialog/title_orange.png', { x: 650, y: 112, anchorX: 0.5 }),
  title({ text: '请稍候', x: 650, y: 144, size: 36 }),
  picture('img/wordExport/hourglass.png', { x: 650, y: 280, ...MIDDLE }),
  label({ text: 'PDF生成中...', x: 650, y: 370, ...MIDDLE, size: 30, bold: true }),
  label({ var: 'yujiTxt', text: '(预计3秒后生成)', x: 650, y: 412, ...MIDDLE, size: 24 }),
  pillButton({ var: 'offlineBtn', text: '离线生成', tone: 'blue', x: 650, y: 502, width: 220 }),
);

/** The sheets as they will be printed, the chosen one in front. */
export class ExportPreviewDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/myword/Background.png'),
    box({}, page('wordReviewBox'), page('meanTestBox'), page('wordCopyBox'), page('wordCardBox')),
    box(
      { var: 'topsp' },
      wayBack('导出词表', undefined, 400),
      box(
        { var: 'top_right' },
        pillButton({ var: 'historyBtn', text: '历史文件', tone: 'blue', x: -106, y: 42, width: 180 }),
        picture('img/wordExport/new.png', { var: 'newIcon', x: -196, y: 20, ...MIDDLE, visible: false }),
      ),
    ),
    box(
      { var: 'pointBox', x: 650, y: 46 },
      dot('point1', -66),
      dot('point2', -22),
      dot('point3', 22),
      dot('point4', 66),
    ),
    box(
      { var: 'footBox' },
      picture('img/wordExport/mist.png', { x: 650, y: -170, width: PAGE.width, height: 170, anchorX: 0.5 }),
      pillButton({ var: 'exportBtn', text: '导出PDF', ...BUTTON }),
      pillButton({ var: 'sentPdfBtn', text: '发送PDF', tone: 'green', ...BUTTON, x: 1105, visible: false }),
    ),
    code,
    waiting,
  ),
) {}
