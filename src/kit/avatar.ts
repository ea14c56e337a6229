import type { Image } from '../engine/image';
import type { Description, Own } from '../engine/layout/description';
import { MIDDLE, picture } from './panels';

/** What adorns a frame stands out over the face. */
const FRAME = 1.5;

/** The face of a player in its frame (`headBox`), about its middle; `showAvatar` fills both. `size` is that of the face. */
export const avatar = <const Face extends string = 'faceImg'>(of: {
  face?: Face;
  x: number;
  y: number;
  size: number;
}) => {
  const { face = 'faceImg', x, y, size } = of;
  const frame = Math.round(size * FRAME);
  return [
    picture('', { var: face, x, y, width: size, height: size, ...MIDDLE }) as Description<Own<Face, Image>>,
    picture('', { var: 'headBox', x, y, width: frame, height: frame, ...MIDDLE }),
  ] as const;
};
