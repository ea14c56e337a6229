import { drawing, group } from './drawing';

/**
 * A picture that goes on in itself at its right edge, for worlds that rush by. It is a little wider than its way, so
 * that no gap is seen between it and the next.
 */
export function endless(way: number, height: number, ...body: string[]) {
  const all = body.join('');
  const again = [-way, 0, way].map((x) => group({ x }, all));
  return { ...drawing(way + 2, height, ...again), scale: 1 as const, quality: 84 };
}
