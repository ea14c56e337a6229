/*
 * Tells which island the player is learning and how much of it is known, switches to another, and
 * lists an island's words. The choice is stored as player.island.
 */
import { levelsOf, levelUnits, ordinaryLevels } from '../../content/words/levels';
import { listedWord } from '../../content/words/records';
import { WordMode } from '../../src/core/rules/wordMode';
import { islandVocabulary } from '../rules/progress';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/**
 * An island exists if it has levels.
 */
function checkIsland(island: number) {
  if (!levelsOf(island).length) throw new Refusal('没有这个岛屿');
}

/** The island being learnt, and its words. */
export const currentIsland = {
  'WordGame.GetCurrentInfo'({ player }) {
    const { known, all } = islandVocabulary(player.passes, player.island, WordMode.Study);
    return { Data: { BigId: player.island, Study: known, Total: all } };
  },

  'WordGame.SetCurrentBigId'({ player }, { BigId }) {
    // The check comes first, so a refused number leaves the present island as it was.
    checkIsland(BigId);
    player.island = BigId;
    return {};
  },

  'WordGame.GetBigWordsCompress'(_session, { BigId }) {
    checkIsland(BigId);
    // Words come in the order of levels and units. MicroId counts from 1, so the unit at index 0
    // gets 1.
    return {
      Data: ordinaryLevels(BigId).flatMap((SmallId) =>
        levelUnits(BigId, SmallId).flatMap((unit, i) =>
          unit.map((each) => ({ ...listedWord(each), SmallId, MicroId: i + 1 })),
        ),
      ),
    };
  },
} satisfies Answers<'currentIsland'>;
