import { vi } from 'vitest';

/** Until this no longer throws. A busy machine may take its time. */
export const waitFor = <T>(look: () => T | Promise<T>) => vi.waitFor(look, { timeout: 20_000, interval: 5 });
