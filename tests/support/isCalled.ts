import type { GameNode } from '../../src/engine/node';
import { isSeen } from '../../src/engine/place';
import { SkeletonBox } from '../../src/figures/SkeletonBox';

/** Whether a hand is seen to tap on this button. */
export const isCalled = (button?: GameNode) =>
  !!button?.children.some(
    (part) => part instanceof SkeletonBox && part.skeleton.url === 'spine/dianji.sk' && isSeen(part.display),
  );
