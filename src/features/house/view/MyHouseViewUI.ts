import { GARDEN } from '../../../core/tables/gardenSpots';
import { viewLayout } from '../../../engine/layout/layout';
import { box, picture, SCREEN } from '../../../kit/panels';
import { quizCover } from '../../../widgets/space/quizCover';
import { floor } from './layout/floor';
import { scene } from './layout/scene';
import { tools } from './layout/tools';
import { topBar } from './layout/topBar';
import { visitBox } from './layout/visitBox';

/** The garden with what stands in it, from back to front, and what can be done there. */
export class MyHouseViewUI extends viewLayout(
  box(
    { ...SCREEN },
    picture('', { var: 'bg', x: 650, y: 350, ...GARDEN, anchorX: 0.5, anchorY: 0.5 }),
    scene,
    floor,
    tools,
    visitBox,
    topBar,
    quizCover,
  ),
) {}
