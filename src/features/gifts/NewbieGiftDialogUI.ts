/*
 * Lays out the seven days: six small cells at the left, the seventh as one large item at the
 * right, and over its upper part the wings with their tip. The marks for ready, claimed and
 * tomorrow on the large item start hidden, and the dialog shows them by the state of the day.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { pillButton } from '../../kit/buttons';
import { box, dialogPanel, MIDDLE, picture } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { dayCell } from './dayCell';

const FOLDER = 'img/activity/newbiegift';
/**
 * Place of the large item. The wings are reckoned from it and move along with it. Its height
 * equals two rows of the list, 2 * 205 + 14 = 424, and the list ends at 44 + 3 * 204 + 2 * 14 =
 * 684, which leaves 16 between them.
 */
const BIG = { x: 700, y: 84, width: 330, height: 424 };

/** Tells what the wings are that the month brings. They lie over the last day, but are no part of it. */
const wings = [
  box(
    { var: 'wingBox', x: BIG.x + 218, y: BIG.y + 58, width: 104, height: 104, mouseEnabled: true },
    box({ var: 'aniBox', x: 52, y: 52 }),
    picture(`${FOLDER}/wing2.png`, { x: 52, y: 54, width: 92, height: 64, ...MIDDLE }),
  ),
  box(
    { var: 'wingTip', x: BIG.x + 14, y: BIG.y + 50, mouseEnabled: false },
    picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', width: 204, height: 98 }),
    label({ text: '冰霜魔翼', x: 102, y: 9, anchorX: 0.5, size: 22, bold: true }),
    label({
      text: '集齐碎片\n可获得完整翅膀',
      x: 102,
      y: 36,
      anchorX: 0.5,
      align: 'center',
      size: 22,
      leading: 2,
      color: COLOR.soft,
    }),
  ),
] as const;

/**
 * The wings come last and beside bigItem rather than inside it, so that they lie on top and a tap
 * on them opens the preview without also claiming the seventh day. The tip takes no taps and ends
 * at 714 + 204 = 918, where wingBox begins. bigSelectImg reaches 6 beyond the item on each side,
 * hence the 12 added to its size.
 */
export class NewbieGiftDialogUI extends layout(
  dialogPanel(
    { title: '新人七天豪礼', titleVar: 'nameTxt', width: 1060, height: 560, foot: 28 },
    box(
      { var: 'bigItem', ...BIG, mouseEnabled: true },
      picture(`${FOLDER}/bigitembg.png`, { width: BIG.width, height: BIG.height }),
      box({ var: 'bigAniBox', x: 165, y: 260 }),
      title({ text: '第7天', x: 56, y: 31, size: 26, edge: '#175bb0' }),
      box({ var: 'skinImg', x: 165, y: 376 }),
      title({ var: 'skinName', text: '沙滩装扮套装', x: 204, y: 31, size: 26, edge: '#175bb0' }),
      picture(`${FOLDER}/selectImg.png`, {
        var: 'bigSelectImg',
        x: -6,
        y: -6,
        width: BIG.width + 12,
        height: BIG.height + 12,
        sizeGrid: '32,32,32,32',
        visible: false,
      }),
      picture(`${FOLDER}/clearicon.png`, {
        var: 'lastClearImg',
        x: 165,
        y: 250,
        scale: 1.5,
        visible: false,
        ...MIDDLE,
      }),
      picture(`${FOLDER}/tipimg.png`, {
        var: 'bigTomorrowFlag',
        x: 165,
        y: 398,
        scale: 1.3,
        visible: false,
        ...MIDDLE,
      }),
      pillButton({ var: 'bigRewardBtn', text: '领取', x: 165, y: 390, visible: false, mouseThrough: true }),
    ),
    // Over the picture beside it: there the hand taps.
    list(
      { var: 'sixdayList', x: 44, y: 84, repeatX: 3, spaceX: 14, spaceY: 14 },
      dayCell({ width: 204, height: 205, icon: 104 }),
    ),
    ...wings,
  ),
) {}
