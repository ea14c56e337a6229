import { GameData } from './GameData';

/** Clothes and wings that the player's figure has on. */
export const isWorn = (propId: number) =>
  [...Object.values(GameData.DressUp ?? {}), GameData.userInfoModule.WingId].some(
    (piece) => Number(piece) === propId,
  );
