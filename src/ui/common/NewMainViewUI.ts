import { viewLayout } from '../../engine/layout/layout';
import { box, SCREEN } from '../kit/panels';
import { bottomBar, menu } from './hub/entries';
import { map } from './hub/map';
import { quizCover } from './hub/quizCover';
import { spaceMenus } from './hub/spaceMenus';
import { topBar } from './hub/topBar';

/** The hub from back to front; each area is described in its own file. */
export class NewMainViewUI extends viewLayout(
  'ui.common.NewMainViewUI',
  box(SCREEN, map, bottomBar, spaceMenus, topBar, menu, quizCover),
) {}
