import type { LightWord } from '../../core/wordRecords';
import type { List } from '../../engine/list/list';
import type { GameNode } from '../../engine/node';
import { MessageManager } from '../../net/MessageManager';
import { collect, followCollection, isCollected } from '../collection';
import { openWordDetail } from '../openWordDetail';
import { drawWord, sayWord } from './drawWord';
import type { WordRow } from './wordRow';

/** Shows words in a list of `wordsToLearn`. A star takes them into the collection. */
export function showWords(list: List<WordRow & { learnTxt: GameNode }>, words: readonly LightWord[]) {
  list.show(words, (cell, word) => {
    cell.itemTitleTxt.visible = cell.maskImg.visible = false;
    cell.tagIcon.skin = `img/common/star${isCollected(word.Word) ? '' : '_g'}.png`;
    drawWord(cell, word);
  });
  list.onCellTap = (index, part) => {
    const { Word } = words[index];
    if (part === 'tagIcon') collect(Word);
    else if (part === 'soundBtn') sayWord(Word);
    else openWordDetail(Word);
  };
  // The list may have shown other words before.
  MessageManager.removeMessage('NewWord_List', list);
  followCollection(list, list.refresh);
}
