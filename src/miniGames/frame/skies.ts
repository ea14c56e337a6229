/*
 * Stacks three skies and fades the later ones in over the first, which stays in place below.
 */
import { keepCovered } from '../../app/fit';
import type { MembersOf } from '../../engine/layout/description';
import { tween } from '../../engine/time/tween';
import { BACKDROP, backdrop, box, picture } from '../../kit/panels';

const later = <const V extends string>(place: V, skin: string) =>
  picture(skin, { var: place, ...BACKDROP, alpha: 0 });

/** Each stage has a sky of its own, which comes over the one before. */
export const skies = (folder: string) =>
  box(
    {},
    backdrop(`${folder}/sky1.jpg`),
    later('sky2', `${folder}/sky2.jpg`),
    later('sky3', `${folder}/sky3.jpg`),
  );

type View = MembersOf<ReturnType<typeof skies>>;

export const keepSkies = ({ sky2, sky3 }: View) => keepCovered(sky2, sky3);

/**
 * Level 1 leaves both clear, level 2 shows sky2, and level 3 both, with sky3 on top. Going back to
 * a lower level fades them out again.
 */
export function showSky({ sky2, sky3 }: View, level: number) {
  tween(sky2, { alpha: Number(level > 1) }, 2000);
  tween(sky3, { alpha: Number(level > 2) }, 2000);
}
