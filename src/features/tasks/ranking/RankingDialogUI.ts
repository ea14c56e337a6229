import { list, node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backdrop, box, creamPanel, SCREEN, SCROLLS } from '../../../kit/panels';
import { label, title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';
import { PLACE_ROW, placeRow } from '../../../widgets/ranking/placeRow';
import { rankTab } from '../../../widgets/ranking/rankingParts';

const PANEL = { x: 186, y: 94, width: 928, height: 594 };

const row = () =>
  placeRow(280, label({ var: 'wordTxt', x: 490, y: PLACE_ROW.height / 2, anchorY: 0.5, size: 28 }));

export class RankingDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    creamPanel(
      PANEL,
      list(
        {
          ...{ var: 'rankList', x: 22, y: 24, width: PLACE_ROW.width + 14, height: 420 },
          ...{ repeatX: 1, spaceY: 17, ...SCROLLS },
        },
        row(),
      ),
      node('Rect', {
        ...{ x: 10, y: 448, width: PANEL.width - 20, height: 128, radius: 30 },
        fillColor: '#ffb23e',
      }),
      title({ text: '我的排名:', x: 30, y: 464, anchorX: 0, size: 26 }),
      list({ var: 'selfList', x: 22, y: 480, repeatX: 1 }, row()),
    ),
    rankTab('wordRankBtn', '词汇量排行', 430, 220, 54),
    rankTab('fightRankBtn', '战斗力排行', 660, 220, 54),
    rankTab('effortRankBtn', '努力值排行', 890, 220, 54),
    box({ var: 'topsp' }, wayBack('排行榜', 'titleTxt', 200)),
  ),
) {}
