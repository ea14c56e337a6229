import type { Description } from '../../src/engine/layout/description';

/** Scene files, read when they are opened: the start scene, and the points of the classic maps. */
export const files = (): Record<string, Description> => ({
  'Loading.scene': {
    type: 'View',
    props: { width: 1300, height: 700 },
    child: [{ type: 'Script', props: { runtime: 'view/LoadingView' } }],
  },
});
