/*
 * Lays out the month's dialog in three columns: the small days, the great gifts, and a show of
 * wings, hero and three explained props. Both lists take their cells from dayCell, in different
 * sizes.
 */
import { list } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import { box, dialogPanel, MIDDLE, picture, SCROLLS } from '../../kit/panels';
import { COLOR } from '../../kit/style';
import { label, title } from '../../kit/text';
import { dayCell } from './dayCell';

const FOLDER = 'img/activity/newbiegift';

/** What one of the great gifts is good for. */
const use = (name: 'ringImg' | 'frameImg' | 'chipImg', x: number, text: string) =>
  box(
    { x, y: 346 },
    picture('', { var: name, y: 46, width: 66, height: 66, ...MIDDLE }),
    label({ text, y: 106, size: 22, leading: 4, align: 'center', color: COLOR.dark, ...MIDDLE }),
  );

/**
 * The heights fit together. Two rows of small days make 2 * 239 + 10 = 488, the height of their
 * list, so six cells or one week are in view. Four great gifts make 4 * 116 + 3 * 8 = 488 as well.
 * A change to a cell or a gap must keep this, since the dialog scrolls the small days by whole
 * weeks.
 */
export class MonthGiftDialogUI extends layout(
  dialogPanel(
    { title: '首月打卡任务', titleVar: 'nameTxt', width: 1240, height: 606, foot: 28 },
    list(
      {
        var: 'sixdayList',
        x: 42,
        y: 78,
        width: 588,
        height: 488,
        repeatX: 3,
        spaceX: 10,
        spaceY: 10,
        ...SCROLLS,
      },
      dayCell({ width: 180, height: 239, icon: 104 }),
    ),
    box(
      { var: 'bigItem', x: 900, y: 78 },
      picture(`${FOLDER}/back_effect.png`, { width: 304, height: 332 }),
      title({ var: 'skinName', text: '奖励展示及说明', x: 152, y: 30, size: 26, edge: '#3a3fa0' }),
      box({ var: 'wingAniBox', x: 152, y: 206 }),
      box({ var: 'roleAniBox', x: 152, y: 304 }),
      picture('img/dialog/list_bg.png', { sizeGrid: '30,30,30,30', y: 346, width: 304, height: 142 }),
      use('ringImg', 53, '用于\n精灵进化'),
      use('frameImg', 152, '个性化\n头像框'),
      use('chipImg', 251, '可用于\n兑换服饰'),
    ),
    // Over the picture beside it: there the hand taps.
    list(
      { var: 'bigItemList', x: 640, y: 78, repeatX: 1, spaceY: 8 },
      dayCell({ width: 246, height: 116, icon: 80 }),
    ),
  ),
) {}
