import { POINT_MS } from '../../src/core/rules/staminaRecovery';

/** Stamina, and when the point that comes back next began to grow. */
export interface Reserve {
  amount: number;
  since: number;
}

/** Grows back point by point, up to the limit. Bought stamina may stand above it. */
export function recovered({ amount, since }: Reserve, limit: number, now: number): Reserve {
  if (amount >= limit) return { amount, since: now };
  // The clock of the computer may have been set back.
  const begun = Math.min(since, now);
  const grown = Math.floor((now - begun) / POINT_MS);
  if (amount + grown >= limit) return { amount: limit, since: now };
  return { amount: amount + grown, since: begun + grown * POINT_MS };
}
