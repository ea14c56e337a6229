import type { Image } from '../engine/image';
import type { Description, Own } from '../engine/layout/description';
import { MIDDLE, picture } from './panels';

/** What adorns a frame stands out over the face. */
const FRAME = 1.5;

/** The face of a player in its frame, about its middle; `showAvatar` fills both. `size` is that of the face. */
export const avatar = <const Face extends string = 'faceImg', const Frame extends string = 'headBox'>(of: {
  face?: Face;
  frame?: Frame;
  x: number;
  y: number;
  size: number;
}) => {
  const { face = 'faceImg', frame = 'headBox', x, y, size } = of;
  const around = Math.round(size * FRAME);
  return [
    picture('', { var: face, x, y, width: size, height: size, ...MIDDLE }) as Description<Own<Face, Image>>,
    picture('', { var: frame, x, y, width: around, height: around, ...MIDDLE }) as Description<
      Own<Frame, Image>
    >,
  ] as const;
};
