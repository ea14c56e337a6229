/*
 * Remembers passed levels in lists on `GameData` and tells whether a level is among them. The
 * update methods append to these lists in place and the check methods search the same ones, so a
 * pass counts as soon as it is recorded. Entries match by island and level, and meaning entries
 * can also be told apart by part.
 */
import { GameData } from '../GameData';
import { DEEP_SEA } from '../rules/islandProgress';
import { LevelType } from '../rules/levelType';
import type { Passed } from '../state/Adventure';
import { lookups } from './lookups';

type Id = number | string;

/**
 * The island may be a number or a text on either side, but a stored level must be a number:
 * `smallid` "5" would never match level 5.
 */
const find = (passes: Passed[], island: Id, level: Id) =>
  passes.some(({ bigid, smallid }) => Number(bigid) === Number(island) && smallid === Number(level));

/**
 * Parts are compared as texts, so 2 and "2" are the same part.
 */
const findPart = (passes: Passed[], island: Id, level: Id, part?: Id) =>
  find(
    passes.filter(({ mircoId }) => String(mircoId) === String(part)),
    island,
    level,
  );

function record(passes: Passed[], island: Id, level: Id) {
  // A repeated pass adds nothing. The level becomes a number because `find` compares it strictly.
  if (!find(passes, island, level)) passes.push({ bigid: island, smallid: Number(level) });
}

/** Word books have no table of their bosses: in them every sixth level has one. */
const isBossLevel = (island: Id, level: Id) =>
  Number(island) >= DEEP_SEA
    ? Number(level) % 6 === 0
    : lookups.levelTypeOf(island, level) === LevelType.UnitQuiz;

/** Which levels were passed in this run, by word mode. */
export const passes = {
  updateFightPassHistoryArr: (island: Id, level: Id) => record(GameData.fightPassHistoryArr, island, level),
  updateComposeHistoryArr: (island: Id, level: Id) => record(GameData.normalPassHistoryArr, island, level),
  updateCopyPassHistoryArr: (island: Id, level: Id) => record(GameData.copyPassHistoryArr, island, level),
  updateSpellPassHistoryArr: (island: Id, level: Id) => record(GameData.spellPassHistoryArr, island, level),
  updateWordStudyHistoryArr: (island: Id, level: Id) => record(GameData.wordStudyHistoryArr, island, level),
  updateMeaningPassHistoryArr(island: Id, level: Id, mircoId?: Id) {
    const passes = GameData.meaningHistoryArr;
    // Passing parts 1 and 2 of a level leaves two entries; part 1 again adds none.
    if (!findPart(passes, island, level, mircoId))
      passes.push({ bigid: island, smallid: Number(level), mircoId });
  },

  checkGroupLevelPass: (island: Id, level: Id) => find(GameData.normalPassHistoryArr, island, level),
  checkCopyPass: (island: Id, level: Id) => find(GameData.copyPassHistoryArr, island, level),
  checkWordStudyPass: (island: Id, level: Id) => find(GameData.wordStudyHistoryArr, island, level),
  // Without a part, one passed part is enough: if only part 2 of level 4 is recorded, the level
  // counts as passed, but part 1 does not.
  checkMeaningLevelPass: (island: Id, level: Id, mircoId?: Id) =>
    mircoId === undefined
      ? find(GameData.meaningHistoryArr, island, level)
      : findPart(GameData.meaningHistoryArr, island, level, mircoId),

  /** A boss counts as beaten once its words were composed. */
  checkLevelPassByMonsertId: (island: Id, level: Id) =>
    find(GameData.fightPassHistoryArr, island, level) ||
    (isBossLevel(island, level) && find(GameData.normalPassHistoryArr, island, level)),

  getCurrPassLevel: () => GameData.wrongPassHistoryArr.length,
};
