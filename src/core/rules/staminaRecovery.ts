import type { Stamina } from '../serverRecords';

/** In this time a point comes back. */
export const POINT_MS = 15 * 60_000;

/** When the next point comes back. A date that is over says nothing to a player who was full until now. */
export function nextPoint({ RecoveryTime }: Stamina, now: number, wasFull: boolean) {
  const told = RecoveryTime ? new Date(RecoveryTime).getTime() : Number.NaN;
  return Number.isNaN(told) || (wasFull && told <= now) ? now + POINT_MS : told;
}

export const isFull = ({ Stamina: points, StaminaLimit }: Stamina) => points >= StaminaLimit;

/** Adds the point that came due. The next one follows until the limit is reached. */
export function recover(stamina: Stamina, due: number, now: number) {
  if (due > now || isFull(stamina)) return due;
  stamina.Stamina++;
  stamina.RecoveryTime = due + POINT_MS;
  return stamina.RecoveryTime;
}

/** How long it takes until there are so many points. */
export function waitFor(points: number, stamina: Stamina, now: number) {
  const missing = points - stamina.Stamina;
  return missing > 0 ? nextPoint(stamina, now, true) - now + (missing - 1) * POINT_MS : 0;
}
