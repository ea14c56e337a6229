import { type MembersOf, node } from '../../../engine/layout/description';
import { box, MIDDLE, picture } from '../../../kit/panels';
import { type Lamp, lampSkin } from '../catalogue';

const APART = 120;

const lamp = <const V extends string>(place: V, level: Lamp, x: number, y: number) =>
  picture(lampSkin(level, 'b'), { var: place, x, y, ...MIDDLE, gray: true });

/** The three lamps that a lesson can win, one after the other. */
export const lampTrack = (isUpright: boolean, at: { x: number; y: number }) => {
  const [x, y] = isUpright ? [0, APART] : [APART, 0];
  const size = 2 * APART;
  return box(
    { var: 'lampBox', ...at },
    node('Rect', {
      ...(isUpright ? { x: -4, width: 8, height: size } : { y: -4, width: size, height: 8 }),
      ...{ radius: 4, fillColor: '#e0a458' },
    }),
    lamp('lamp2', 2, 0, 0),
    lamp('lamp3', 3, x, y),
    lamp('lamp4', 4, 2 * x, 2 * y),
  );
};

/** Lets all lamps up to this one shine. */
export function lightUp({ lamp2, lamp3, lamp4 }: MembersOf<ReturnType<typeof lampTrack>>, known: number) {
  lamp2.gray = known < 2;
  lamp3.gray = known < 3;
  lamp4.gray = known < 4;
}
