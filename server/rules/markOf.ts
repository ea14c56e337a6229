import { createHash } from 'node:crypto';

/** Tells in a few letters whether something that is taught is still the same. */
export const markOf = (taught: unknown) =>
  createHash('sha256').update(JSON.stringify(taught)).digest('base64url').slice(0, 12);
