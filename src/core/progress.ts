import { GameData } from './GameData';
import { DEEP_SEA, type Place, travelOn } from './rules/islandProgress';

function goTo({ island, level }: Place) {
  const { nowBigID, nowSmallID } = GameData;
  if (island < nowBigID || (island === nowBigID && level <= nowSmallID)) return;
  GameData.nowBigID = island;
  GameData.nowSmallID = level;
}

/** How far the player has come on the islands. Only this changes it, and nobody ever falls back. */
export const progress = {
  get place(): Place {
    return { island: GameData.nowBigID, level: GameData.nowSmallID };
  },

  /**
   * The island that was chosen to learn; before the server has told it, the one on which the player is. The books of the
   * deep sea are one place.
   */
  get chosen() {
    return Math.min(GameData.setBigID || this.place.island || 1, DEEP_SEA);
  },

  /** The furthest level as the server tells it: "3,12". */
  told(furthest = '') {
    const [island, level] = furthest.split(',').map(Number);
    if (island) goTo({ island, level });
  },

  /** A level is done. A player who only looks in on an island ahead has not come that far. */
  passed(place: Place) {
    if (place.island <= travelOn(this.place).island) goTo(place);
  },

  /** A player who is through with an island has reached the next one. */
  travelOn() {
    goTo(travelOn(this.place));
    return this.place;
  },
};
