/*
 * Follows stamina as it comes back with time. recover() changes the object it is given and returns
 * when the next point is due, which the caller has to hand in again the next time.
 */
import { expect, it } from 'vitest';
import { nextPoint, POINT_MS, recover, waitFor } from '../../../src/core/rules/staminaRecovery';

const NOW = Date.parse('2026-12-21T10:00:00Z');

it('gives stamina back point by point, up to the limit', () => {
  const stamina = { Stamina: 48, StaminaLimit: 50, RecoveryTime: '' };
  let due = recover(stamina, NOW, NOW);
  expect([stamina.Stamina, due]).toEqual([49, NOW + POINT_MS]);
  // A call before the due time gives the same due time back.
  expect(recover(stamina, due, NOW)).toBe(due);
  due = recover(stamina, due, due);
  // This point is due as well, but the limit of 50 holds it back.
  recover(stamina, due, due);
  expect(stamina.Stamina).toBe(50);
});

it('a player who was full starts with a whole wait, whatever an old date says', () => {
  const stamina = { Stamina: 44, StaminaLimit: 50, RecoveryTime: NOW - 60_000 };
  expect(nextPoint(stamina, NOW, true)).toBe(NOW + POINT_MS);
  expect(nextPoint(stamina, NOW, false)).toBe(NOW - 60_000);
});

// From 1 to 6 five points are missing: the first needs just the 60 seconds left, the other four a
// full POINT_MS each.
it.each([
  ['the rest of this point and four more', 1, NOW + 60_000, 60_000 + 4 * POINT_MS],
  ['a whole point, when nothing says how far it is', 5, '', POINT_MS],
  ['nothing when they are there', 6, '', 0],
])('waits for six points: %s', (_, Stamina, RecoveryTime, ms) =>
  expect(waitFor(6, { Stamina, StaminaLimit: 50, RecoveryTime }, NOW)).toBe(ms),
);
