import { node } from '../engine/layout/description';
import { box, picture } from './panels';

/** How long the bar is when the end is reached. */
export const BAR_LENGTH = 348;

/** Shows how far a text was read, beside a panel whose own scroll bar is hidden (`followPanel` moves it). */
export const positionBar = (at: { x: number; y: number }) =>
  box(
    { var: 'position', ...at },
    node('Rect', { x: -8, width: 16, height: BAR_LENGTH + 6, radius: 8, fillColor: '#f0dcb4' }),
    node('Rect', { var: 'posBar', x: -5, y: 3, width: 10, height: 0, radius: 5, fillColor: '#ffa51f' }),
    picture('img/common/star.png', { var: 'posFlag', anchorX: 0.5, anchorY: 0.5, width: 36, height: 36 }),
  );
