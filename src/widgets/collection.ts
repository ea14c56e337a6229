import { Tool } from '../app/Tool';
import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import type { Owner } from '../engine/owner';
import { MessageManager } from '../net/MessageManager';
import { PbServiceManager } from '../service/PbServiceManager';

export const isCollected = (word: string) => !!GameDataController.getCollectWord(word);

/** Calls whenever the collection is told anew. It is asked for where the first star is shown, and kept from then on. */
export function followCollection(owner: Owner, show: () => void) {
  MessageManager.addMessage('NewWord_List', owner, show);
  const { mywordService } = PbServiceManager;
  if (!GameData.collectWord.length) mywordService.NewWordList(mywordService);
}

/** Takes the word into the player's collection, or asks whether to take it out. "NewWord_List" tells when it is done. */
export function collect(Word: string) {
  const { mywordService } = PbServiceManager;
  if (!isCollected(Word)) return void mywordService.NewWordAdd(mywordService, { Word });
  askToForget(Word, '收藏本', () => mywordService.NewWordDel(mywordService, { Word }));
}

export const askToForget = (word: string, book: string, remove: () => void) =>
  Tool.confirmLoss(['forget', `确认将"${word}"从${book}移出吗？`], ['移出', remove], ['留着']);
