import type { RoleId } from './RoleViewUI';

/** The roles stand in a ring; from left to right when the second one is in front. */
const RING: readonly RoleId[] = [102, 103, 101];

/** Who stands left, in front and right when this role has come to the front. */
export function ringAround(front: RoleId): RoleId[] {
  const place = RING.indexOf(front);
  return [-1, 0, 1].map((step) => RING[(place + step + RING.length) % RING.length]);
}
