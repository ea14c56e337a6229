import type { GameNode } from '../../src/engine/node';
import { SkeletonBox } from '../../src/figures/SkeletonBox';

/** Whether a hand taps on this button. */
export const isCalled = (button?: GameNode) =>
  !!button?.children.some((part) => part instanceof SkeletonBox && part.visible);
