/*
 * Turns requests for word lists into print jobs and tells how far a player's lists have got. The
 * words come from a book, from an island's levels or from the client's own selection; each of
 * these entries hands a title, the words and the rest of the request to papers.begin and answers
 * with its result. The history entry starts nothing: it reads player.paper and derives link, code
 * and status for each list.
 */
import { findWords } from '../../content/words/findWord';
import { islandWords, levelCount, levelType } from '../../content/words/levels';
import { LevelType } from '../../src/core/rules/levelType';
import { titles } from '../../src/core/rules/titles';
import { MOST_PRINTED } from '../../src/core/rules/wordList';
import { codeOf } from '../content/codeOf';
import { timeText } from '../rules/day';
import { keyOf } from '../rules/shelf';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { bookAt } from './bookAt';
import { refuse } from './refuse';
import { unitsAt } from './unitsAt';

const LONGEST_TITLE = 40;
/**
 * These numbers go out as Status in the history, so their order matters to whoever reads it.
 */
const [MAKING, READY, FAILED] = [0, 1, 2];

/** For lists that bring no title of their own. */
const TITLES = { 1: '复习本', 2: '错词本', 3: '收藏本', 4: '单词大冒险', 5: '教材单词' };

/** On one line, without signs that are invisible or turn a text round. */
const plain = (title = '') =>
  [...title.replace(/[\p{C}\p{Z}]+/gu, ' ').trim()].slice(0, LONGEST_TITLE).join('');

/** The last level of an island stands for all its words, and a level without a unit for all its units. */
function wordsAt(island: number, level: number, unit?: number) {
  const units = unitsAt(island, level);
  const name = `${titles.getIslandName(island)}`;
  if (levelType(island, level) === LevelType.FinalReview) return { title: name, words: islandWords(island) };
  // A missing unit and unit 0 both end here, and flat joins the words of all units into one list.
  if (!unit) return { title: `${name} ${level}`, words: units.flat() };
  // Units count from 1, so unit 2 reads units[1]. A number past the end gives undefined, and
  // refuse throws instead of printing an empty list.
  const words = units[unit - 1] ?? refuse('没有这个单元');
  return { title: `${name} ${level}-${unit}`, words };
}

/** Word lists on paper. */
export const paper = {
  'Classification.ExportWordTable'({ account }, { Unit, ...asked }, { papers }) {
    const book = bookAt(asked);
    // An empty Unit lets all units through, which prints the whole book.
    const units = book.units.filter(({ name }) => !Unit || name === Unit);
    if (!units.length) throw new Refusal('没有这个单元');
    const title = `${keyOf(book)} ${Unit}`.trim();
    return { Data: papers.begin(account, { ...asked, title, words: units.flatMap(({ words }) => words) }) };
  },

  'WordGame.ExportWordTable': (
    { account },
    { BigId, SmallId = levelCount(BigId), MicroId, ...asked },
    { papers },
  ) => ({ Data: papers.begin(account, { ...asked, ...wordsAt(BigId, SmallId, MicroId) }) }),

  'Memo.ExportMemoTable'({ account }, { CardName, CardCustom, Word, ...asked }, { papers }) {
    if (!Word.length) throw new Refusal('请先选择单词');
    // The limit applies to the words as sent, before findWords has looked them up.
    if (Word.length > MOST_PRINTED) throw new Refusal(`单词数量不能超过${MOST_PRINTED}`);
    // A book may still hold words that the lessons have dropped.
    const words = findWords(Word);
    if (!words.length) throw new Refusal('未查找到结果');
    // plain can come back empty, for instance when CardCustom holds nothing but spaces; the title
    // kept for CardName then steps in.
    return { Data: papers.begin(account, { ...asked, title: plain(CardCustom) || TITLES[CardName], words }) };
  },

  'Account.WordCardHistory': async ({ account, player, site }, _nothing, { papers }) => ({
    Data: await Promise.all(
      player.paper.map(async (list) => {
        // Stays empty until the list is ready. QRCode then takes over the empty text and codeOf
        // isn't called. A list that is neither ready nor being made is told as failed.
        const FileUrl = list.isReady ? `${site}/lists/${list.key}` : '';
        return {
          Id: list.id,
          CardName: list.title,
          CardType: list.type,
          Status: list.isReady ? READY : papers.isMaking(list) ? MAKING : FAILED,
          CreateTime: timeText(list.time),
          FileUrl,
          QRCode: FileUrl && (await codeOf(list, FileUrl, -account.standing.minutes)),
        };
      }),
    ),
  }),
} satisfies Answers<'paper'>;
