import { node } from '../../engine/layout/description';
import { box, picture } from '../../kit/panels';

/** A card with the picture of a word. A question mark stands in its place while it is hidden or on its way. */
export const wordImage = (at: { x: number; y: number; width: number }) => {
  const size = { width: at.width, height: at.width / 2 };
  return box(
    at,
    node('Rect', { renderType: 'mask', ...size, radius: 14, fillColor: '#ffffff' }),
    picture('img/common/unseen.png', size),
    picture('', { var: 'wordImg', ...size }),
  );
};
