import { type MembersOf, node } from '../../../engine/layout/description';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { type Lamp, lampSkin } from '../catalogue';

const APART = 120;

const lamp = <const V extends string>(place: V, level: Lamp, x: number) =>
  picture(lampSkin(level, 'b'), { var: place, x, ...MIDDLE, gray: true });

/** The three lamps that a lesson can win, one after the other. */
export const lampTrack = (at: { x: number; y: number }, scale = 1) => {
  return box(
    { var: 'lampBox', ...at, scale },
    node('Rect', { y: -4, width: 2 * APART, height: 8, radius: 4, fillColor: '#e0a458' }),
    lamp('lamp2', 2, 0),
    lamp('lamp3', 3, APART),
    lamp('lamp4', 4, 2 * APART),
  );
};

/** Lets all lamps up to this one shine. */
export function lightUp({ lamp2, lamp3, lamp4 }: MembersOf<ReturnType<typeof lampTrack>>, known: number) {
  lamp2.gray = known < 2;
  lamp3.gray = known < 3;
  lamp4.gray = known < 4;
}
