/*
 * Opens the map, the islands, their unit panels and related dialogs in chosen states of progress.
 * `prepare` sets the player's place in GameData, `island` builds on it and rewrites the levels
 * that the server sent, and `unit` and `longLevel` go on from the opened scene. The screens read
 * what was set before, so the state has to be ready before `openScreen`.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { assign } from '../../engine/assign';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The player has come as far as this level. */
function prepare(island = 1, level = 5) {
  assign(GameData, { guideStep: 26, isInGuide: false, startPoint: 'wordwar' });
  assign(GameData, { setBigID: island, nowBigID: island, nowSmallID: level });
}

function map(island = 1, level = 5) {
  prepare(island, level);
  return openScreen('WorldMap');
}

/** The levels of an island, won up to the furthest one. */
async function island(nr: number, furthest: number) {
  prepare(nr, furthest);
  // Without an answer the island opens with no levels.
  const levels = (await PbServiceManager.wordGameService.BigStatus(samples, { BigId: nr }))?.Data ?? [];
  // With `furthest` 4, levels 1 to 4 get the full list of modes, level 5 gets '0' in its first
  // unit only, and everything later stays empty. With 0, only the first unit of level 1 has '0'.
  for (const { SmallId, Micros } of levels)
    for (const unit of Micros)
      unit.GameModes =
        SmallId > furthest ? (SmallId === furthest + 1 && unit.MicroId === 1 ? '0' : '') : '0,7,3,1,2,4';
  return openScreen('WorldIsland', nr, levels);
}

/** To the second level somebody has added words. */
async function longLevel(count: number) {
  const scene = await island(1, 1);
  const view = scene?.chain.viewOf(2);
  const level = scene?.getLevelData(2);
  // Replaces the units of level 2: the first four have modes, the others none. The view is updated
  // afterwards, as it was built from the old ones.
  if (level)
    level.Micros = Array.from({ length: count }, (_, i) => ({
      MicroId: i + 1,
      GameModes: i < 4 ? '0,7,3,1' : '',
    }));
  view?.updateView();
  scene?.skipTo(2);
}

async function unit(nr: number, furthest: number, level: number) {
  const scene = await island(nr, furthest);
  // Goes through the tile's own click, so the panel opens as it does for a player.
  scene?.chain.viewOf(level)?.tiles[0].onClick();
  return scene?.chosen.panel;
}

export const samples = {
  WorldMap: () => map(),
  worldMapFar: () => map(6, 36),
  WorldIsland: () => island(1, 0),
  island2: () => island(2, 7),
  island3: () => island(3, 4),
  island4: () => island(4, 11),
  island5: () => island(5, 20),
  island6: () => island(6, 35),
  /** The newbie guide at the first unit. */
  async unitGuide() {
    const scene = await island(1, 0);
    const tile = scene?.chain.viewOf(1)?.tiles[0];
    // Must follow `island`, whose `prepare` sets the step to 26, and come before the click on the
    // tile.
    GameData.guideStep = 5;
    if (!tile) return;
    Object.assign(tile.data, { GameModes: '' });
    tile.onClick();
  },
  longLevel: () => longLevel(12),
  // Level 5 comes right after the furthest one, 4, so its first unit has just been opened;
  // `quizWon` takes a level already won.
  unitPanel: () => unit(1, 4, 5),
  async unitWords() {
    const panel = await unit(1, 4, 5);
    panel?.tabBtn.emit('click');
  },
  quizPanel: () => unit(1, 3, 4),
  quizWon: () => unit(1, 4, 4),
  reviewWon: () => unit(1, 25, 25),
  async islandProgress() {
    const scene = await island(1, 9);
    scene?.detailBtn.emit('click');
  },
  IslandConfirmDialog: () => openScreen('IslandConfirmDialog', { bigId: 2 }),
  islandAhead() {
    // The defaults put the player on island 1, so island 4 lies ahead.
    prepare();
    return openScreen('IslandConfirmDialog', { bigId: 4 });
  },
  confirmBook: () => openScreen('IslandConfirmDialog', { BookName: '人教版|PEP', Grade: '三年级上册' }),
  AddLiveDialog: () => openScreen('AddLiveDialog'),
  tired() {
    assign(GameData, { BuyStaminaNum: 2 });
    assign(GameData.StaminaRecovery, { Stamina: 1 });
    return openScreen('AddLiveDialog');
  },
};
