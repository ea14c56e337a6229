import { viewLayout } from '../../engine/layout/layout';
import type { Timeline } from '../../engine/layout/timeline';
import { box, SCREEN } from '../../kit/panels';
import { quizCover } from '../../widgets/space/quizCover';
import { bottomBar, help, menu, studyWave } from './layout/entries';
import { guideCover } from './layout/guide';
import { lockNote } from './layout/lockNote';
import { map } from './layout/map';
import { messageBox } from './layout/messages';
import { spaceMenus } from './layout/spaceMenus';
import { rewardHop, topBar } from './layout/topBar';

/** The hub from back to front; each area is described in its own file. */
export class NewMainViewUI extends viewLayout({
  ...box(
    { ...SCREEN, name: 'MainView' },
    map,
    bottomBar,
    spaceMenus,
    topBar,
    help,
    menu,
    lockNote,
    messageBox,
    quizCover,
    guideCover,
  ),
  animations: [rewardHop, studyWave],
}) {
  /** Lets the online reward hop. */
  declare readonly ani1: Timeline;
}
