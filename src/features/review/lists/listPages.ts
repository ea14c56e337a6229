/*
 * Gives every kind of word list one shape, so that a screen can fetch, group and title a list
 * without knowing which it holds. `listPage` picks the page, and its `fetch` asks the server and
 * returns groups in the wanted order. Mistakes and the collection come grouped and sorted by the
 * server, so only the reversal is done here. Islands and textbooks come as flat words, which
 * `sorted` groups by part or by first letter.
 */
import { WordList } from '../../../core/rules/wordList';
import type { LightWord } from '../../../core/wordRecords';
import type { Owner } from '../../../engine/owner';
import type { Book } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import { grouped } from './grouped';
import type { Group } from './WordTable';

/** How a list is sorted: by its own order or by letters, from the front or from the back. */
export interface Order {
  byLetter: boolean;
  /**
   * Turns the groups round. The words inside them turn round too only where `sorted` follows the
   * list's own order.
   */
  backwards: boolean;
}

export type Groups = Group<LightWord>[];

/** What the screen of a list shows of it. */
export interface ListPage {
  title: string;
  note: string;
  /** The name of the list's own order. */
  orderName: string;
  countName: string;
  heading(title: string, count: number, order: Order): string;
  /** Nothing when the server doesn't tell. */
  fetch(asker: Owner, order: Order): Promise<Groups | undefined>;
}

const counted = (title: string, count: number) => `${title}（共${count}词）`;

/** Words that the server has grouped. */
const fromTitles = (words: Record<string, LightWord[]>, { backwards }: Order): Groups => {
  // `Object.entries` keeps the order in which keys were added, except that keys which are whole
  // numbers come first, ascending.
  const groups = Object.entries(words).map(([title, words]) => ({ title, words }));
  return backwards ? groups.reverse() : groups;
};

/**
 * 'apple' and 'Apple' both fall under 'A'. An empty word gives an empty title instead of failing.
 */
const letterOf = ({ Word }: LightWord) => Word.charAt(0).toUpperCase();

/** The whole set came in the order in which it is taught. */
function sorted<Word extends LightWord>(
  words: readonly Word[],
  { byLetter, backwards }: Order,
  partOf: (word: Word) => string,
): Groups {
  // Copied first, because `reverse` works in place and the words are readonly. Reversing before
  // grouping turns both levels: a and b of unit 1 and c of unit 2 become unit 2 with c, then unit
  // 1 with b, a.
  if (!byLetter) return grouped(backwards ? [...words].reverse() : words, partOf);
  // Only the groups are sorted, so words under one letter stay as they are taught.
  const letters = grouped(words, letterOf).sort((a, b) => a.title.localeCompare(b.title));
  return backwards ? letters.reverse() : letters;
}

/**
 * `backwards` is not sent; `fromTitles` sees to it once the answer is there.
 */
const sortCode = ({ byLetter }: Order) => ({ SortBY: byLetter ? 1 : 0 }) as const;

const mistakes: ListPage = {
  title: '错词本',
  note: '错词练习',
  orderName: '错误',
  countName: '错词总数：',
  heading: counted,
  async fetch(asker, order) {
    const answer = await PbServiceManager.gameService.WordGameListSort(asker, sortCode(order));
    // An answer without data becomes an empty list, which the caller can tell from no answer at
    // all.
    return answer && fromTitles(answer.Data ?? {}, order);
  },
};

const collection: ListPage = {
  title: '收藏本',
  note: '收藏本单词不计入复习模式',
  orderName: '收藏',
  countName: '单词总数：',
  heading: counted,
  async fetch(asker, order) {
    const answer = await PbServiceManager.gameService.NewWordListSort(asker, sortCode(order));
    return answer && fromTitles(answer.Data ?? {}, order);
  },
};

const island = ({ title, bigId }: { title: string; bigId: number }): ListPage => ({
  title,
  note: title,
  orderName: '关卡',
  countName: '单词总数：',
  // In its own order a part is a pair such as '2-3', shown as 关卡2-3 without a count.
  heading: (part, count, { byLetter }) => (byLetter ? counted(part, count) : `关卡${part}`),
  async fetch(asker, order) {
    const answer = await PbServiceManager.mywordService.GetBigWords(asker, { BigId: bigId });
    return answer && sorted(answer.Data ?? [], order, ({ SmallId, MicroId }) => `${SmallId}-${MicroId}`);
  },
});

/**
 * `title` is split off, so that `book` holds just what the request sends.
 */
const textbook = ({ title, ...book }: Book & { title: string }): ListPage => ({
  title,
  note: title,
  orderName: '单元',
  countName: '单词总数：',
  heading: (part) => part,
  async fetch(asker, order) {
    const answer = await PbServiceManager.mywordService.GetBookWords(asker, book);
    return answer && sorted(answer.Data ?? [], order, ({ Unit }) => Unit);
  },
});

/** A list, with the fields that are needed to find it. */
export type Shown =
  | [list: WordList.Mistakes | WordList.Collection]
  | [list: WordList.Island, island: { title: string; bigId: number }]
  | [list: WordList.Textbook, book: Book & { title: string }];

/**
 * List and data are taken apart from one tuple, so that each case narrows `data` to the fields its
 * page needs.
 */
export function listPage(...[list, data]: Shown): ListPage {
  switch (list) {
    case WordList.Mistakes:
      return mistakes;
    case WordList.Collection:
      return collection;
    case WordList.Island:
      return island(data);
    case WordList.Textbook:
      return textbook(data);
  }
}
