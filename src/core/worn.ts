import { GameData } from './GameData';

/** What the player's figure shows: clothes and wings. A skin covers all clothes but the face. */
export function isWorn(propId: number) {
  const { DressUp = {}, userInfoModule } = GameData;
  const clothes = DressUp.Skin ? [DressUp.Skin, DressUp.Face] : Object.values(DressUp);
  return [...clothes, userInfoModule.WingId].some((piece) => Number(piece) === propId);
}
