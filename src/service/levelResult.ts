import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import type { LevelResult } from '../core/gameRecords';
import { ModuleFactory } from '../core/ModuleFactory';
import { GameModeEnum } from '../core/PbConst';
import { pieceOf, SLOTS, type Slot, slotOfAward } from '../core/rules/equipment';
import { WordMode } from '../core/rules/wordMode';
import { type PlayedLevel, playedLevel } from './playedLevel';

/** The differences between the results of levels and of the typing battle. */
interface ResultRules {
  /** The operation that records a pass, by the number of the played mode. The older maps ask for no others. */
  passes: Partial<Record<number, PassOperation>>;
  /** The slot that a won piece fills, and its name there. */
  piece(award: string, petLevel: number): { slot: Slot; name: string } | undefined;
}

type PassOperation =
  | 'updateComposeHistoryArr'
  | 'updateFightPassHistoryArr'
  | 'updateCopyPassHistoryArr'
  | 'updateSpellPassHistoryArr'
  | 'updateMeaningPassHistoryArr'
  | 'updateWordStudyHistoryArr';

export const LEVEL: ResultRules = {
  passes: {
    [WordMode.Study]: 'updateWordStudyHistoryArr',
    [WordMode.Meaning]: 'updateMeaningPassHistoryArr',
    [WordMode.Copy]: 'updateCopyPassHistoryArr',
    [WordMode.Compose]: 'updateComposeHistoryArr',
    [WordMode.Reading]: 'updateSpellPassHistoryArr',
    [WordMode.Dictation]: 'updateFightPassHistoryArr',
    [GameModeEnum.Family]: 'updateFightPassHistoryArr',
  },
  /** "215" was won at level 15 of island 2: on a pet of level 4 it is "403". */
  piece(award, petLevel) {
    const slot = slotOfAward(award);
    return slot && { slot, name: pieceOf(petLevel, slot) };
  },
};

export const TYPING: ResultRules = {
  passes: {
    [WordMode.Copy]: 'updateCopyPassHistoryArr',
    [WordMode.Reading]: 'updateSpellPassHistoryArr',
    [WordMode.Dictation]: 'updateFightPassHistoryArr',
  },
  /** These results name the piece as it is worn. */
  piece(award, petLevel) {
    const slot = SLOTS.find((nr) => pieceOf(petLevel, nr) === award);
    return slot && { slot, name: award };
  },
};

/** Keeps what a finished game brought. Without a prize the game was left before its end: then there is no result. */
export function keepResult(
  { PassState, Prize, Equipment, GameWordNum }: LevelResult,
  rules: ResultRules,
  { island, level, mode }: PlayedLevel = playedLevel(),
) {
  GameData.passStateModule = PassState;
  if (!Prize) return;
  if (Prize.Pass) keepPass(island, level, mode, rules);
  if (Equipment) GameDataController.updatePetEquipmentModule(Equipment);
  const result = ModuleFactory.getWordGameResult(Prize);
  if (GameWordNum) result.GameWordNum = GameWordNum;
  if (result.equipment) result.equipment = putOn(result.equipment, rules);
  GameData.wordGameResultModule = result;
  return result;
}

/** Notes for this run that a level was passed in a mode. */
export function keepPass(island: number, level: number, mode: number, { passes } = LEVEL) {
  const record = passes[mode];
  if (record) GameDataController[record](island, level);
}

/** The pet wears a won piece at once. A piece that fits no slot keeps the name that the server gave it. */
function putOn(award: string, rules: ResultRules) {
  const pet = GameData.getPetModule();
  const piece = rules.piece(award, pet.petLevel);
  if (!piece) return award;
  pet[`equipment${piece.slot}`] = piece.name;
  return piece.name;
}
