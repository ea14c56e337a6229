import { viewLayout } from '../../../engine/layout/layout';
import { box } from '../../../kit/panels';

const MIDDLE = { x: 50, y: 50 };
/** Where a finger taps: at the rim, so that it covers nothing of what the tile shows. */
export const RIM = {
  fromBelow: { x: 50, y: 74, scaleX: -1 },
  fromRight: { x: 50, y: 74, scaleX: 1 },
  fromAbove: { x: 50, y: 26, rotation: 180, scaleX: 1 },
};

/** One unit on the ground of its level. */
export class MicroLevelItemUI extends viewLayout(
  box(
    { width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 },
    box({ var: 'selectBox', ...MIDDLE, visible: false }),
    box({ var: 'aniBox', ...MIDDLE }),
    box({ var: 'callBox', ...RIM.fromBelow, handFrom: 'below' }),
  ),
) {}
