/*
 * Builds the parts that the dialogs for units and for classes share: a grid of sets, and the box
 * that asks for a training mode. The names given as var become typed members of the dialog through
 * MembersOf, which is how showSets and ModeChoice reach them. Renaming one therefore means
 * changing the code that uses it. The box is placed by the size of the dialog, while its contents
 * keep fixed positions around x 650.
 */
import { WordMode, wordModes } from '../../../core/rules/wordMode';
import { type Description, list, type MembersOf, node } from '../../../engine/layout/description';
import { button, closeButton, pillButton } from '../../../kit/buttons';
import { BACKDROP, box, creamPanel, MIDDLE, picture, SCROLLS } from '../../../kit/panels';
import { COLOR } from '../../../kit/style';
import { heading, label } from '../../../kit/text';

/**
 * Three cells with two gaps give a grid of 3 * 330 + 2 * 14 = 1018. Three rows are 3 * 160 + 2 *
 * 14 = 508 high.
 */
const CELL = { width: 330, height: 160 };
const GAP = 14;
/** Room for the scroll bar beside the cells. */
export const SCROLL_BAR = 16;

/** The inner width of a panel with three cells side by side. */
export const GRID_WIDTH = 3 * CELL.width + 2 * GAP;

/**
 * The badge and the play icon take nearly the same place. That works because showSets shows the
 * icon only on the first set without a badge. Both wordImg and badgeImg stay empty until the list
 * is drawn.
 */
const setCell = () =>
  box(
    CELL,
    picture('img/common/kk.png', { var: 'frameImg', sizeGrid: '24,24,24,24', ...CELL }),
    picture('', { var: 'wordImg', x: 72, y: 78, width: 108, height: 108, ...MIDDLE }),
    label({
      var: 'nameTxt',
      x: 136,
      y: 58,
      anchorY: 0.5,
      width: 126,
      height: 76,
      size: 25,
      bold: true,
      wordWrap: true,
      valign: 'middle',
      leading: 0,
    }),
    label({ var: 'countTxt', x: 136, y: 118, anchorY: 0.5, size: 24, color: COLOR.soft }),
    picture('', { var: 'badgeImg', x: 292, y: 78, width: 64, height: 64, ...MIDDLE }),
    picture('img/common/playicon.png', { var: 'nextImg', x: 292, y: 80, width: 62, height: 62, ...MIDDLE }),
  );

/** Units or classes, three side by side; so many rows are seen at a time. */
export const setGrid = <const V extends string>(name: V, x: number, y: number, rows: number) =>
  list(
    {
      var: name,
      x,
      y,
      width: GRID_WIDTH + SCROLL_BAR,
      height: rows * CELL.height + (rows - 1) * GAP,
      repeatX: 3,
      spaceX: GAP,
      spaceY: GAP,
      ...SCROLLS,
    },
    setCell(),
  );

/**
 * The name 'sets' serves only to look up the type of the list. A grid of another name has the same
 * kind of cells, so it fits as well.
 */
export type SetList = MembersOf<ReturnType<typeof setGrid<'sets'>>>['sets'];

/**
 * The width has to suit the offsets in chooseBox: cards 236 apart leave 20 between them.
 */
const CARD = { width: 216, height: 262 };

/** A way to train: its badge, its name, and what it is like. */
const mode = <const V extends string, const C extends readonly Description[]>(
  look: { name: V; text: string; hint: string; badge: string; x: number; visible?: boolean },
  ...more: C
) =>
  button(
    'img/dialog/list_bg.png',
    {
      var: look.name,
      x: 650 + look.x,
      y: 366,
      sizeGrid: '30,30,30,30',
      ...CARD,
      visible: look.visible ?? true,
    },
    picture(`img/wordsTypeDialog/${look.badge}.png`, { x: 108, y: 68, width: 104, height: 104, ...MIDDLE }),
    heading({ text: look.text, x: 108, y: 144, size: 30 }),
    label({ text: look.hint, x: 108, y: 182, size: 22, color: COLOR.soft, ...MIDDLE }),
    ...more,
  );

/**
 * The const type parameter keeps the name as a literal type, so that a label such as passTime is
 * known as a member of the view.
 */
const bestTime = <const V extends string>(name: V) =>
  label({ var: name, x: 108, y: 224, size: 25, bold: true, ...MIDDLE });

/**
 * Over a panel of this size: the ways to train the tapped set, with the best times. Only classes have meanings to pick.
 */
export function chooseBox({ width, height }: { width: number; height: number }, hasMeanings: boolean) {
  // With meanings the cards stand at 414, 650 and 886. Without them the two others move to 528 and
  // 772, and the first is hidden but still built, so ModeChoice can listen to it in either dialog.
  const [first, second] = hasMeanings ? [0, 236] : [-122, 122];
  // Puts the point 650, 362 of the box on the middle of the dialog. For a dialog of 1114 by 450
  // the box starts at -93, -137, outside its top left corner.
  return box(
    { var: 'chooseBox', visible: false, x: width / 2 - 650, y: height / 2 - 362 },
    node('Rect', { ...BACKDROP, var: 'boxbg', fillColor: '#0a2540', alpha: 0.6, mouseEnabled: true }),
    creamPanel({ x: 650, y: 366, width: 780, height: 480, ...MIDDLE, mouseEnabled: true }),
    heading({ var: 'chosenTxt', x: 650, y: 176, size: 34 }),
    mode(
      {
        name: 'meanModeBox',
        text: wordModes[WordMode.Meaning].name,
        hint: '听单词，选意思',
        badge: 'c1',
        x: -236,
        visible: hasMeanings,
      },
      bestTime('meanTime'),
    ),
    mode(
      { name: 'commonBox', text: '普通模式', hint: '拼错了就改正', badge: 'd1', x: first },
      bestTime('commonTime'),
    ),
    mode(
      { name: 'passBox', text: '闯关模式', hint: '错两个就结束', badge: 'f1', x: second },
      bestTime('passTime'),
    ),
    pillButton({ var: 'historyBox', text: '排行榜', tone: 'blue', x: 650, y: 546, width: 220 }),
    closeButton({ var: 'closeTipSp', x: 1032, y: 134 }),
  );
}
