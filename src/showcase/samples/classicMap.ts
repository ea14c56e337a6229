/*
 * Shows the maps of the classic islands and the dialog of a single level. Progress is shared
 * state: `prepare` sets how far the player has come, and `keepPass` records passed modes, both
 * before the screen opens. The two plain dialog samples set nothing and show what is already
 * there.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { keepPass } from '../../service/levelResult';

/** The player has come as far as this level. */
const prepare = (nowBigID: number, nowSmallID: number) =>
  assign(GameData, { guideStep: 26, isInGuide: false, nowBigID, nowSmallID });

function island(nr: number, furthest: number) {
  prepare(nr, furthest);
  for (let level = 1; level <= furthest; level++) {
    for (const mode of [0, 7, 3]) keepPass(nr, level, mode);
    // Gives the levels a varied look: level 1 adds mode 2, level 2 adds modes 1 and 2, and level 3
    // adds neither.
    if (level % 3) for (const mode of [1, 2].slice(level % 2)) keepPass(nr, level, mode);
  }
  return openScreen('SmallLevelView', nr);
}

export const samples = {
  classicGuide() {
    prepare(1, 0);
    // Must follow `prepare`, which has just set `guideStep` to 26.
    assign(GameData, { guideStep: 5, startPoint: 'wordwar' });
    return openScreen('WorldMapView');
  },
  WorldMapView() {
    prepare(3, 5);
    return openScreen('WorldMapView');
  },
  SmallLevelView: () => island(1, 9),
  levelMap2: () => island(2, 14),
  levelMap3: () => island(3, 35),
  levelMap4: () => island(4, 21),
  levelMap5: () => island(5, 5),
  levelMap6: () => island(6, 27),
  LevelModelDialog() {
    for (const mode of [0, 7]) keepPass(1, 5, mode);
    return openScreen('LevelModelDialog', 0, 1, 5, false, '105');
  },
  levelQuiz: () => openScreen('LevelModelDialog', 1, 1, 4, false, '104'),
  levelBoss: () => openScreen('LevelModelDialog', 2, 1, 25, true, '10001'),
};
