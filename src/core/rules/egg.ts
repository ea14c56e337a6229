/** The level that cracks the egg of the player's pet, and the one that lets it hatch. */
const [CRACKED, HATCHED] = [3, 5];

/** `eggState` at a level of the player: 0 an egg, 1 a cracked one, -1 none any more. */
export function eggAt(level: number) {
  if (level < CRACKED) return 0;
  return level < HATCHED ? 1 : -1;
}
