import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import { titleOf } from '../core/rules/bookNames';
import { WordMode } from '../core/rules/wordMode';
import { SOURCE_CODE, startOf } from '../core/rules/wordPlay/sources';
import { wordSets } from '../core/rules/wordSets';
import type { LevelWord, UnitWord } from '../core/wordRecords';
import type { UnitStatus } from '../net/protocol/bookRecords';
import type { ModeScreen } from '../widgets/playing/playLevel';
import { lastUnit } from './lastUnit';

/** What the book adds to a unit. */
interface Launch {
  /** How many of the modes 0, 1 and 2 the unit has passed. */
  score?: number;
  /** Without a monster nobody fights. */
  monster?: number;
}

/** A unit with its words, as the screens of the modes take it. */
interface Playing extends Required<Pick<Launch, 'score'>>, Pick<Launch, 'monster'> {
  unitData: UnitStatus;
  words: LevelWord[];
}

/** Textbooks have no levels. */
const BOOK = SOURCE_CODE.textbook;
const NONE = -1;

const openings: Record<WordMode, (unit: Playing) => Promise<ModeScreen | undefined>> = {
  [WordMode.Study]: ({ unitData, words, score, monster }) =>
    openScreen(
      'WordStudyModeDialog',
      { ...unitData, bigId: BOOK, smallId: NONE, score },
      wordSets.study(words, score),
      monster,
    ),
  [WordMode.Meaning]: ({ unitData, words, score, monster }) =>
    openScreen('ListenAndPick', BOOK, NONE, { ...wordSets.meaning(words, score), unitData }, monster),
  [WordMode.Dictation]({ unitData, words, monster }) {
    const { index: lastIndex, wrong: errorCount } = startOf(unitData, words.length);
    const set = { ...wordSets.dictation(words), unitData, lastIndex, errorCount };
    return openScreen('SpellWordView', set, '拼写模式', monster, NONE, BOOK, NONE);
  },
  [WordMode.Copy]: ({ unitData, words, score, monster }) =>
    openScreen('CopyModeView', BOOK, NONE, monster, { ...wordSets.copy(words, score), unitData }),
  [WordMode.Compose]: ({ unitData, words, score, monster }) =>
    openScreen('NewComposeWordView', BOOK, NONE, monster, { ...wordSets.compose(words, score), unitData }),
  [WordMode.Reading]: ({ unitData, words, monster }) =>
    openScreen('WordPronunceGameDemo', BOOK, NONE, { ...wordSets.reading(words), unitData }, monster),
};

/**
 * Opens the screen of a mode with a unit of a textbook, as the server has just told how it stands. The mode is not read
 * from the record: some books number theirs differently.
 */
export async function openUnitMode(
  mode: WordMode,
  unitData: UnitStatus,
  { score = 0, monster }: Launch = {},
) {
  lastUnit.note(unitData);
  const words = wordsOf(unitData).map(({ Word, ...lesson }) => ({ ...lesson, word: Word }));
  const screen = await openings[mode]({ unitData, words, score, monster });
  const { BookName, Grade, Unit } = unitData;
  screen?.setSourceTxt?.(`${titleOf(BookName)} ${Grade} ${Unit}`);
  if (screen && mode === WordMode.Reading) Tool.getRecordAudio();
  return screen;
}

/** The words of a unit; none where the server has written no list. */
export function wordsOf({ Data }: Pick<UnitStatus, 'Data'>): UnitWord[] {
  try {
    const words = JSON.parse(Data);
    return Array.isArray(words) ? words : [];
  } catch {
    return [];
  }
}
