import type { FrameAnimationFile } from '../../src/engine/formats';
import type { Files } from '../files';

/** The halo behind each new friend: its 13 pictures are numbered 0, 2, 4 ... 22 and 23. */
const halo = (letter: string) =>
  [...Array.from({ length: 12 }, (_, i) => i * 2), 23].map((step) => `img/role/${letter}${step}.png`);

const petHalo: FrameAnimationFile = {
  interval: 90,
  clips: { pet101: halo('g'), pet102: halo('h'), pet103: halo('l') },
};

/** Pictures that follow each other, and particles. */
export const files = (): Files => ({
  'animate/pethalo.ani': petHalo,
});
