/*
 * Lays out the full screen for the rankings of players: a panel with the scrolling list and the
 * player's own row, three tabs and the way back. `row` is called once for each list, so both have
 * cells with the same members, and RankingDialog can draw them alike.
 */
import { list, type MembersOf } from '../../engine/layout/description';
import { layout } from '../../engine/layout/layout';
import type { Cell } from '../../engine/list/list';
import { avatar } from '../../kit/avatar';
import { pillButton } from '../../kit/buttons';
import { backdrop, box, creamPanel, picture, SCREEN } from '../../kit/panels';
import { label, title } from '../../kit/text';
import { wayBack } from '../../kit/topBar';
import { rankTab } from '../../widgets/ranking/rankingParts';

const ROW = { width: 880, height: 80 };
/**
 * The list is 894 wide from x 22 and so ends at 916, within the panel's 928.
 */
const PANEL = { x: 186, y: 94, width: 928, height: 594 };

/** A player with their place and what is ranked; the others can become friends. */
const row = () =>
  box(
    ROW,
    picture('img/historyRecords/normalbg.png', { var: 'bg', ...ROW }),
    title({ var: 'rankTxt', x: 54, y: 40, size: 28 }),
    ...avatar({ x: 146, y: 40, size: 50 }),
    label({
      var: 'nameTxt',
      x: 200,
      y: 40,
      anchorY: 0.5,
      size: 24,
      bold: true,
      width: 280,
      overflow: 'hidden',
    }),
    label({ var: 'wordTxt', x: 490, y: 40, anchorY: 0.5, size: 24 }),
    pillButton({
      ...{ var: 'addBtn', text: '添加好友', tone: 'green', mouseEnabled: true },
      ...{ x: 780, y: 41, width: 156, height: 62, size: 25 },
    }),
  );

/**
 * Follows from the parts in `row`, so the drawing code can only use names that exist there.
 */
export type PlaceCell = Cell<MembersOf<ReturnType<typeof row>>>;

/**
 * A row and its gap take 80 + 6 = 86, so the height of 430 shows exactly five. The own row runs
 * from 484 to 564, inside the panel's 594; a taller list would push into it.
 */
export class RankingDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    creamPanel(
      PANEL,
      list(
        {
          ...{ var: 'rankList', x: 22, y: 24, width: ROW.width + 14, height: 430 },
          ...{ repeatX: 1, spaceY: 6, vScrollBarSkin: 'img/common/vscroll.png' },
        },
        row(),
      ),
      label({ text: '我的排名:', x: 30, y: 460, size: 20, bold: true }),
      list({ var: 'selfList', x: 22, y: 484, repeatX: 1 }, row()),
    ),
    rankTab('wordRankBtn', '词汇量排行', 430, 220, 54),
    rankTab('fightRankBtn', '战斗力排行', 660, 220, 54),
    rankTab('effortRankBtn', '努力值排行', 890, 220, 54),
    box({ var: 'topsp' }, wayBack('排行榜', 'titleTxt', 200)),
  ),
) {}
