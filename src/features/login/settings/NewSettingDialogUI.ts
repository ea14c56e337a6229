/*
 * Lays out the shell of the settings dialog: a background, a cream panel, and a top bar with the
 * way back and one tab per page. The pages themselves come from elsewhere and take their width
 * from PAGE, which leaves 24 free on either side of the panel.
 */
import { layout } from '../../../engine/layout/layout';
import { backdrop, box, creamPanel, SCREEN } from '../../../kit/panels';
import { tab } from '../../../kit/tabs';
import { wayBack } from '../../../kit/topBar';

/** The page that all tabs share; its height follows the stage. */
export const PAGE = { x: 64, width: 1172, top: 112, margin: 40 };

/**
 * The index serves twice: as text it is the tab's name, and it sets the place, so the tabs stand
 * at 430, 632, 834 and 1036.
 */
const pageTab = <const V extends string>(named: V, text: string, at: number) =>
  tab({ var: named, name: String(at), text, x: 430 + at * 202, y: 10, height: 66, size: 30 });

export class NewSettingDialogUI extends layout(
  box(
    SCREEN,
    backdrop('img/common/Background.png'),
    creamPanel({
      var: 'frame',
      x: 40,
      width: 1220,
      mouseEnabled: true,
    }),
    box(
      { var: 'topSp' },
      wayBack('设置', 'titleTxt', 200),
      pageTab('studyTab', '个人中心', 0),
      pageTab('soundTab', '声音设置', 1),
      pageTab('accountTab', '账户设置', 2),
      pageTab('aboutTab', '关于我们', 3),
    ),
  ),
) {}
