/** So often a player may answer each boss. */
export const TRIES = 50;
