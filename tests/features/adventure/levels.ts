import { coords, levelModes } from '../../../content/tables/levelTables';
import { GameData } from '../../../src/core/GameData';
import type { LevelStatus } from '../../../src/net/protocol/adventure';

/** The tables that the hub has loaded, and a player who has come this far. */
export function setOut(island: number, level: number) {
  Object.assign(GameData, {
    gameModesData: levelModes(),
    coordsData: coords(),
    guideStep: 26,
    isInGuide: false,
    nowBigID: island,
    nowSmallID: level,
    setBigID: island,
    StaminaRecovery: { Stamina: 50, StaminaLimit: 50, RecoveryTime: 0 },
    userInfoModule: { coin: 0, diamond: 0, roleId: 101 },
    accountInfoModule: { accountName: 'player' },
  });
}

/** The levels of an island as the server tells of them: two units each, nothing passed. */
export const levelsOf = (island: number): LevelStatus[] =>
  levelModes()
    .filter(({ BigId }) => BigId === island)
    .map(({ SmallId, Type }) => ({
      SmallId,
      SmallType: Type,
      Merge: 0,
      Micros: [{ MicroId: 2 }, { MicroId: 1 }],
    }));
