/*
 * Lays out the history dialog: a line of headings, a scrolling list with one row for each file,
 * and a notice for when there are none. ExportHistoryDialog fills the rows and switches the notice
 * and the send buttons. Headings and cells share the column middles, so a column is moved by
 * changing one number.
 */
import { list } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { pillButton } from '../../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../../kit/panels';
import { COLOR, FONT } from '../../../kit/style';
import { label } from '../../../kit/text';

const WIDTH = 900;
/**
 * The list starts at x 35, so a row ends at 865 and leaves the same 35 of the 900 free on the
 * right.
 */
const ROW = { width: 830, height: 66 };
/** The middles of the columns. */
const [DATE, NAME, STATE, SEND] = [120, 396, 634, 754];

/**
 * Column middles count from the left of a row, headings from the left of the dialog. The 35 makes
 * up for that: DATE 120 becomes 155.
 */
const heading = (text: string, x: number) =>
  label({ text, x: x + 35, y: 82, size: 23, bold: true, color: COLOR.soft, ...MIDDLE });

export class ExportHistoryDialogUI extends layout(
  dialogPanel(
    { title: '历史文件', titleVar: 'nameTxt', width: WIDTH, height: 600, foot: 64 },
    heading('生成日期', DATE),
    heading('词表名称', NAME),
    heading('状态', STATE),
    heading('下载', SEND),
    list(
      { var: 'historyList', x: 35, y: 104, height: 424, repeatX: 1, spaceY: 6, vScrollBarSkin: ' ' },
      box(
        ROW,
        picture('img/common/comlistBg.png', { sizeGrid: '24,24,24,24', ...ROW }),
        label({ var: 'timeTxt', x: DATE, y: 33, size: 22, ...MIDDLE }),
        label({
          var: 'nameTxt',
          x: NAME - 160,
          y: 5,
          width: 320,
          height: 56,
          size: 22,
          align: 'center',
          valign: 'middle',
          wordWrap: true,
          overflow: 'hidden',
        }),
        label({ var: 'statusTxt', x: STATE, y: 33, size: 22, bold: true, ...MIDDLE }),
        pillButton({ var: 'sendBtn', text: '发送', x: SEND, y: 33, width: 110, height: 56, size: 25 }),
      ),
    ),
    box(
      { var: 'emptyBox', x: WIDTH / 2, visible: false },
      picture('img/wordExport/printing.png', { y: 260, ...MIDDLE }),
      label({ text: '还没有导出过词表哦~', y: 406, ...MIDDLE, size: 32, font: FONT.title }),
    ),
    label({ text: '支持保存最近10个历史文件', x: WIDTH / 2, y: 560, ...MIDDLE, size: 22, color: COLOR.soft }),
  ),
) {}
