import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backdrop, box, creamPanel, picture, SCREEN } from '../../../kit/panels';
import { title } from '../../../kit/text';
import { wayBack } from '../../../kit/topBar';

/** The page that all tabs share; its height follows the stage. */
export const PAGE = { x: 64, width: 1172, top: 112, margin: 40 };

const TAB = { width: 190, height: 64 };

/** A word on a pill that is only there while its tab is shown. */
const tab = <const V extends string>(name: V, text: string, at: number) =>
  node(
    'Box',
    { var: name, name: String(at), x: 430 + at * (TAB.width + 12), y: 10, ...TAB, mouseEnabled: true },
    node('Rect', { ...TAB, radius: 32, fillColor: '#fffaf0' }),
    picture('img/dialog/greenbtn.png', { name: 'focusImg', sizeGrid: '30,36,36,36', ...TAB, height: 68 }),
    title({ name: 'tabTxt', text, size: 30, x: TAB.width / 2, y: TAB.height / 2, edge: '#2f7d19' }),
  );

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
      tab('studyTab', '个人中心', 0),
      tab('soundTab', '声音设置', 1),
      tab('accountTab', '账户设置', 2),
      tab('aboutTab', '关于我们', 3),
    ),
  ),
) {}
