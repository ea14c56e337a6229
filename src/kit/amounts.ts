import { node } from '../engine/layout/description';
import { box, picture } from './panels';
import { title } from './text';

/** How much of something the player has: `textVar` is the number beside its icon. */
export const amount = <const T extends string>(of: {
  textVar: T;
  skin: string;
  x: number;
  width?: number;
}) => {
  const { textVar, skin, x, width = 164 } = of;
  return box(
    { x, y: 42 },
    node('Rect', { y: -21, width, height: 42, radius: 21, fillColor: '#0b3f6e', alpha: 0.62 }),
    picture(skin, { x: 8, width: 54, height: 54, anchorX: 0.5, anchorY: 0.5 }),
    title({ var: textVar, text: '0', x: width / 2 + 14, size: 27, edge: '#0b3f6e' }),
  );
};
