import { node } from '../engine/layout/description';
import { box } from './panels';

interface Bar<V extends string> {
  /** Shows as much of the bar as it is wide. */
  maskVar: V;
  x?: number;
  y?: number;
  width: number;
  height?: number;
  fill: string;
  track?: string;
}

/** A round bar in its track. Its ends stay round however little of it is seen. */
export const progressBar = <const V extends string>({
  maskVar,
  x = 0,
  y = 0,
  width,
  height = 28,
  fill,
  track = '#e9dcc0',
}: Bar<V>) => {
  const size = { width, height };
  return box(
    { x, y, ...size },
    node('Rect', { ...size, radius: height / 2, fillColor: track }),
    box(
      size,
      node('Rect', { ...size, radius: height / 2, fillColor: fill }),
      node('Rect', {
        x: height / 2,
        y: 4,
        width: width - height,
        height: 5,
        radius: 2,
        fillColor: '#ffffff',
        alpha: 0.4,
      }),
      node('Rect', { var: maskVar, renderType: 'mask', width: 1, height, fillColor: '#ffffff' }),
    ),
  );
};
