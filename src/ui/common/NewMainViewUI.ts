import { viewLayout } from '../../engine/layout/layout';
import type { Timeline } from '../../engine/layout/timeline';
import { box, SCREEN } from '../kit/panels';
import { bottomBar, help, menu, studyWave } from './hub/entries';
import { guideCover } from './hub/guide';
import { map } from './hub/map';
import { messageBox } from './hub/messages';
import { quizCover } from './hub/quizCover';
import { spaceMenus } from './hub/spaceMenus';
import { rewardHop, topBar } from './hub/topBar';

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
    messageBox,
    quizCover,
    guideCover,
  ),
  animations: [rewardHop, studyWave],
}) {
  /** Lets the online reward hop. */
  declare readonly ani1: Timeline;
}
