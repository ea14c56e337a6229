/*
 * Opens the one screen `CollectBook` for different kinds of list, told apart by a `WordList`
 * value. Mistakes and collection need no more than that, while an island or a textbook also sends
 * a title and the fields that identify it.
 */
import { openScreen } from '../app/openScreen';
import { GameDataController } from '../core/controller/GameDataController';
import { nameOf } from '../core/rules/bookNames';
import { WordList } from '../core/rules/wordList';
import type { Book } from '../net/protocol/bookRecords';

/** Opens lists of words to look through. */
export const wordLists = {
  openMistakes: () => openScreen('CollectBook', WordList.Mistakes),
  openCollection: () => openScreen('CollectBook', WordList.Collection),

  openIsland(bigId: number) {
    const title = `单词大冒险-${GameDataController.getIslandName(bigId)}`;
    return openScreen('CollectBook', WordList.Island, { title, bigId });
  },

  openBook(book: Book) {
    // Picked one by one, so no other field of the book travels along.
    const { TypeName, BookName, Grade } = book;
    return openScreen('CollectBook', WordList.Textbook, {
      title: `教材单词-${nameOf(book)}`,
      TypeName,
      BookName,
      Grade,
    });
  },
};
