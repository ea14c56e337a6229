/*
 * Lays out the full-screen ranking as two panels side by side, the player at the left and the list
 * of all others at the right, with the tabs and the way back around them. Sizes are derived from
 * `OWN`, `OTHERS` and `ROW`, so a change of a panel's width carries over to its contents. The
 * `var` names are the members that the dialog fills.
 */
import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { avatar } from '../../../kit/avatar';
import { BELOW_BAR, backdrop, box, creamPanel, MIDDLE, picture, SCREEN, SCROLLS } from '../../../kit/panels';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { placeRow } from '../../../widgets/ranking/placeRow';
import { rankTab } from '../../../widgets/ranking/rankingParts';

const OWN = { x: 24, width: 316 };
const OTHERS = { x: 356, width: 920 };
/**
 * 920 - 54 makes rows 866 wide. The list adds 14 to that and is 5 * 102 + 4 * 9 = 546 high, which
 * is exactly five rows with the gaps between them.
 */
const ROW = { width: OTHERS.width - 54, height: 102 };
/**
 * Half of the panel's 316, so 158, measured from the panel's own left edge. The place as text and
 * its icon both sit here at the same height, so they take one spot between them.
 */
const CENTER = OWN.width / 2;

/**
 * A function, so that the row is described where the list asks for it. The frame is inset by 3 on
 * every side, which makes it 860 by 96 in a row of 866 by 102.
 */
const row = () =>
  placeRow(
    { ...ROW, nameWidth: 270 },
    label({ var: 'wordTxt', x: 494, y: ROW.height / 2, anchorY: 0.5, size: 28 }),
    // Marks the player among the others.
    node('Rect', {
      var: 'ownFrame',
      x: 3,
      y: 3,
      width: ROW.width - 6,
      height: ROW.height - 6,
      radius: 22,
      lineColor: '#ff8a1f',
      lineWidth: 6,
    }),
  );

/** The player in all honour, whatever the place. */
const own = creamPanel(
  { ...BELOW_BAR, ...OWN },
  picture('img/historyRecords/honour.png', {
    x: 8,
    y: 8,
    width: OWN.width - 16,
    height: BELOW_BAR.height - 28,
  }),
  title({ text: '我的排名:', x: CENTER, y: 50, size: 36 }),
  ...avatar({ face: 'myFaceImg', frame: 'myHeadBox', x: CENTER, y: 188, size: 138 }),
  picture('', { var: 'selfTopIcon', x: CENTER, y: 352, ...MIDDLE, width: 110, height: 110 }),
  title({ var: 'selfRankTxt', text: '未上榜', x: CENTER, y: 352, size: 56 }),
  title({ var: 'selfNameTxt', text: '', x: CENTER, y: 446, size: 32 }),
  title({ var: 'slefWordTxt', text: '', x: CENTER, y: 502, size: 32 }),
);

export class RankingDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    own,
    creamPanel(
      { ...BELOW_BAR, ...OTHERS },
      list(
        {
          var: 'rankList',
          x: 22,
          y: 18,
          width: ROW.width + 14,
          height: 5 * ROW.height + 4 * 9,
          repeatX: 1,
          spaceY: 9,
          ...SCROLLS,
        },
        row(),
      ),
    ),
    rankTab('wordRankBtn', '词汇量排行', 500, 220, 42),
    rankTab('fightRankBtn', '战斗力排行', 730, 220, 42),
    rankTab('effortRankBtn', '努力值排行', 960, 220, 42),
    box({ var: 'topsp' }, wayBack('排行榜', 'titleTxt', 200)),
  ),
) {}
