import { keepCovered } from '../../../app/fit';
import type { Image } from '../../../engine/image';
import type { MembersOf } from '../../../engine/layout/description';
import { tween } from '../../../engine/time/tween';
import { BACKDROP, backdrop, box, picture } from '../../../kit/panels';

const later = <const V extends string>(place: V, skin: string) =>
  picture(skin, { var: place, ...BACKDROP, alpha: 0, visible: false });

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

export function showSky({ sky2, sky3 }: View, level: number) {
  fade(sky2, level > 1);
  fade(sky3, level > 2);
}

/** A sky that nobody sees isn't drawn either. */
function fade(sky: Image, isSeen: boolean) {
  sky.visible ||= isSeen;
  tween(sky, { alpha: Number(isSeen) }, 2000, { done: () => (sky.visible = isSeen) });
}
