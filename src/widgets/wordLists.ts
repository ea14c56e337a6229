import { openScreen } from '../app/openScreen';
import { GameDataController } from '../core/controller/GameDataController';
import { nameOf } from '../core/rules/bookNames';
import type { Book } from '../net/protocol/bookRecords';

/** The lists of words that a player can look through, each by the number under which its screen knows it. */
export const wordLists = {
  openMistakes: () => openScreen('CollectBook', 2),
  openCollection: () => openScreen('CollectBook', 3),

  openIsland(bigId: number) {
    const title = `单词大冒险-${GameDataController.getIslandName(bigId)}`;
    return openScreen('CollectBook', 4, { title, bigId });
  },

  openBook(book: Book) {
    const { TypeName, BookName, Grade } = book;
    return openScreen('CollectBook', 5, { title: `教材单词-${nameOf(book)}`, TypeName, BookName, Grade });
  },
};
