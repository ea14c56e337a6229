import { type ArgumentsOf, openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameDataController } from '../../core/controller/GameDataController';
import { groundOf } from '../../core/rules/arena';
import { LevelType } from '../../core/rules/levelType';
import { WordMode, wordModes } from '../../core/rules/wordMode';
import { SOURCE_CODE, startOf, type TextbookUnit } from '../../core/rules/wordPlay/sources';
import { type TaughtWord, wordSets } from '../../core/rules/wordSets';
import type { ScreenName } from '../../screens';
import type { ModeScreen } from './playModes';

/** A unit that is about to be played, with its words. */
export interface PlayedUnit {
  /** On an island; units of textbooks name themselves. */
  place: { island: number; level: number; unit: number } | TextbookUnit;
  words: readonly TaughtWord[];
  /** The score of the unit so far. */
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

/** The screen of a mode, and the arguments that it is made with. */
const by = <Name extends ScreenName>(screen: Name, made: (unit: Played) => ArgumentsOf<Name>) => ({
  screen,
  open: (unit: Played): Promise<ModeScreen | undefined> => openScreen(screen, ...made(unit)),
});

/** Which screen plays a unit in a mode. */
export const unitScreens: Record<WordMode, ReturnType<typeof by>> = {
  [WordMode.Study]: by('WordStudyModeDialog', ({ island, level, unit, unitData, words, score, monster }) => {
    const place = { ...unitData, bigId: island, smallId: level, microId: unit, score };
    return [place, wordSets.study(words, score), monster];
  }),
  [WordMode.Meaning]: by('ListenAndPick', ({ island, level, unit, unitData, words, score, monster }) => {
    const set = { ...wordSets.meaning(words, score), unitData };
    return [island, level, set, monster, unit];
  }),
  [WordMode.Copy]: by('CopyModeView', ({ island, level, unit, unitData, words, score, monster }) => {
    const set = { ...wordSets.copy(words, score), unitData };
    return [island, level, monster, set, unit];
  }),
  [WordMode.Compose]: by('NewComposeWordView', composing),
  [WordMode.Reading]: by('WordPronunceGameDemo', ({ island, level, unitData, words, monster }) => {
    const set = { ...wordSets.reading(words), unitData };
    return [island, level, set, monster, !unitData];
  }),
  [WordMode.Dictation]: by('SpellWordView', ({ island, level, unit, unitData, words, monster }) => {
    const set = { ...wordSets.dictation(words, startOf(unitData ?? {}, words.length)), unitData };
    return [set, '', monster, unit, island, level];
  }),
};

/** A quiz doesn't put its words together, but matches them with their meanings. */
const quiz = by('ReviewWordView', composing);

function composing(asked: Played): ArgumentsOf<'ReviewWordView'> {
  const { island, level, unit, unitData, words, score, monster } = asked;
  const set = { ...wordSets.compose(words, score), unitData };
  return [island, level, monster, set, unit];
}

/** Opens the screen of a mode with a unit; `name` tells the player which one. */
export async function openUnit(mode: WordMode, unit: PlayedUnit, name: string) {
  const asked = played(unit);
  const isQuiz = GameDataController.levelTypeOf(asked.island, asked.level) === LevelType.UnitQuiz;
  const { open } = isQuiz && mode === WordMode.Compose ? quiz : unitScreens[mode];
  const screen = await open(asked);
  screen?.setSourceTxt?.(name);
  if (screen && 'island' in unit.place) screen.ground = groundOf(unit.place);
  if (screen && wordModes[mode].isSpoken) Tool.getRecordAudio();
  return screen;
}
