/*
 * Opens the screen that plays a word mode. `openMode` finds the level's monster, notes the level
 * if it is studied, and hands over to the entry of `openings` for that mode. Each entry shapes the
 * words through `wordSets` and puts the arguments in the order that its own screen takes. The
 * screen goes back to the caller, who closes it or listens for its end.
 */
import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { WordMode } from '../../core/rules/wordMode';
import { wordSets } from '../../core/rules/wordSets';
import { storage } from '../../core/storage';
import type { LevelWord } from '../../core/wordRecords';
import { notePlayedLevel } from '../../service/playedLevel';
import type { ModeScreen } from '../../widgets/playing/playLevel';

/** A unit that is about to be played. */
export interface Launch {
  island: number;
  level: number;
  unit: number;
  /**
   * How many of study, compose and dictation the player has passed in this unit, as `ChosenUnit`
   * counts them.
   */
  score: number;
}

type Open = (launch: Launch, words: LevelWord[], monster?: string) => Promise<ModeScreen | undefined>;

/** Which screen plays a mode, and what it is made with. */
const openings: Record<WordMode, Open> = {
  [WordMode.Study]: ({ island, level, unit, score }, words, monster) =>
    openScreen(
      'WordStudyModeDialog',
      { bigId: island, smallId: level, microId: unit },
      wordSets.study(words, score),
      monster,
    ),
  [WordMode.Meaning]: ({ island, level, unit, score }, words, monster) =>
    openScreen('ListenAndPick', island, level, wordSets.meaning(words, score), monster, unit),
  [WordMode.Dictation]: ({ island, level, unit }, words, monster) =>
    openScreen('SpellWordView', wordSets.dictation(words), '拼写模式', monster, unit, island, level),
  [WordMode.Copy]: ({ island, level, unit, score }, words, monster) =>
    openScreen('CopyModeView', island, level, monster, wordSets.copy(words, score), unit),
  [WordMode.Compose]({ island, level, unit, score }, words, monster) {
    // A level without a module isn't a quiz either: `undefined === 1` is false, so it gets the
    // compose screen.
    const isQuiz = GameDataController.getGameModesModule(island, level)?.Type === 1;
    const screen = isQuiz ? 'ReviewWordView' : 'NewComposeWordView';
    return openScreen(screen, island, level, monster, wordSets.compose(words, score), unit);
  },
  [WordMode.Reading]: ({ island, level }, words, monster) =>
    openScreen('WordPronunceGameDemo', island, level, wordSets.reading(words), monster, true),
};

/** Opens the screen of a mode with the unit's words. None comes when that screen isn't built yet. */
export async function openMode(mode: WordMode, launch: Launch, words: LevelWord[]) {
  const { island, level, unit } = launch;
  const monster = GameDataController.getCoordsDataModule(island, level)?.monsterID;
  // This comes before the screen is opened, so the level and unit are kept even if no screen
  // comes.
  if (mode === WordMode.Study) {
    notePlayedLevel(island, level);
    storage.setItem('NOW_MICROID', `${unit}`);
  }
  const screen = await openings[mode](launch, words, monster);
  // Level 3, unit 2 reads as the island's name and "3-2". A screen without this method goes
  // without the text.
  screen?.setSourceTxt?.(`${GameDataController.getIslandName(island)} ${level}-${unit}`);
  if (screen && mode === WordMode.Reading) Tool.getRecordAudio();
  return screen;
}
