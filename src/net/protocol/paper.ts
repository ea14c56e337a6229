import { WordList } from '../../core/rules/wordList';
import { unit } from './bookPlace';
import type { ExportedList, ExportJob } from './bookRecords';
import { handled, int, list, oneOf, op, optional, quiet, read, text } from './schema';

const wordList = oneOf(
  ...[WordList.Review, WordList.Mistakes, WordList.Collection, WordList.Island, WordList.Textbook],
);

/** Whether a word card shows this. The other kinds of sheet have no such choice and send false. */
const shown = oneOf(0, 1, false);

const sheet = {
  /** 1 word cards, 2 self-test, 3 copying, 4 review. */
  CardType: oneOf(1, 2, 3, 4),
  hasPhrase: shown,
  hasExamples: shown,
  hasCiGen: shown,
  hasTransform: shown,
  hasSymbol: shown,
  hasCn: shown,
  hasEnglishExplain: shown,
  hasSynonym: shown,
  /** Whose symbols word cards show: 1 American, 0 British ones. */
  UseUS: optional(oneOf(0, 1)),
};

/** Word lists on paper. */
export const paper = {
  /** Puts a textbook's words on paper; an empty `Unit` stands for the whole book. */
  ExportWordTable: op(
    'Classification.ExportWordTable',
    { ...unit, ...sheet },
    handled<{ Data: ExportJob }>(),
  ),
  ExportWordGameWordTable: op(
    'WordGame.ExportWordTable',
    { BigId: int, SmallId: optional(int), MicroId: optional(int), ...sheet },
    handled<{ Data: ExportJob }>(),
  ),
  ExportMemoWordTable: op(
    'Memo.ExportMemoTable',
    { CardName: wordList, CardCustom: optional(text), Word: list(text), ...sheet },
    handled<{ Data: ExportJob }>(),
  ),
  WordCardHistory: read('Account.WordCardHistory', {}, quiet<{ Data: ExportedList[] }>()),
};
