import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { WordMode } from '../../core/rules/wordMode';
import { SOURCE_CODE, startOf, type TextbookUnit } from '../../core/rules/wordPlay/sources';
import { type TaughtWord, wordSets } from '../../core/rules/wordSets';
import type { ModeScreen } from './playModes';

/** A unit that is about to be played, with its words. */
export interface PlayedUnit {
  /** On an island; units of textbooks name themselves. */
  place: { island: number; level: number; unit: number } | TextbookUnit;
  words: readonly TaughtWord[];
  /** How many of the modes 0, 1 and 2 the unit has passed. */
  score: number;
  /** The monster of a textbook's unit; levels have their own. Without a monster nobody fights. */
  monster?: number;
}

const NONE = -1;

function played({ place, words, score, monster }: PlayedUnit) {
  if (!('island' in place))
    return { island: SOURCE_CODE.textbook, level: NONE, unit: NONE, unitData: place, words, score, monster };
  const { monsterID } = GameDataController.getCoordsDataModule(place.island, place.level) ?? {};
  return { ...place, unitData: undefined, words, score, monster: monsterID };
}

type Played = ReturnType<typeof played>;

/** Which screen plays a mode, and what it is made with. */
const openings: Record<WordMode, (unit: Played) => Promise<ModeScreen | undefined>> = {
  [WordMode.Study]({ island, level, unit, unitData, words, score, monster }) {
    const place = { ...unitData, bigId: island, smallId: level, microId: unit, score };
    return openScreen('WordStudyModeDialog', place, wordSets.study(words, score), monster);
  },
  [WordMode.Meaning]({ island, level, unit, unitData, words, score, monster }) {
    const set = { ...wordSets.meaning(words, score), unitData };
    return openScreen('ListenAndPick', island, level, set, monster, unit);
  },
  [WordMode.Dictation]({ island, level, unit, unitData, words, monster }) {
    const set = { ...wordSets.dictation(words, startOf(unitData ?? {}, words.length)), unitData };
    return openScreen('SpellWordView', set, '拼写模式', monster, unit, island, level);
  },
  [WordMode.Copy]({ island, level, unit, unitData, words, score, monster }) {
    const set = { ...wordSets.copy(words, score), unitData };
    return openScreen('CopyModeView', island, level, monster, set, unit);
  },
  [WordMode.Compose]({ island, level, unit, unitData, words, score, monster }) {
    const isQuiz = GameDataController.getGameModesModule(island, level)?.Type === 1;
    const set = { ...wordSets.compose(words, score), unitData };
    return openScreen(isQuiz ? 'ReviewWordView' : 'NewComposeWordView', island, level, monster, set, unit);
  },
  [WordMode.Reading]({ island, level, unitData, words, monster }) {
    const set = { ...wordSets.reading(words), unitData };
    return openScreen('WordPronunceGameDemo', island, level, set, monster, !unitData);
  },
};

/** Opens the screen of a mode with a unit; `name` tells the player which one. */
export async function openUnit(mode: WordMode, unit: PlayedUnit, name: string) {
  const screen = await openings[mode](played(unit));
  screen?.setSourceTxt?.(name);
  if (screen && mode === WordMode.Reading) Tool.getRecordAudio();
  return screen;
}
