import { Tool } from '../app/Tool';
import { GameDataController } from '../core/controller/GameDataController';
import { PbServiceManager } from '../service/PbServiceManager';

export const isCollected = (word: string) => !!GameDataController.getCollectWord(word);

/** Takes the word into the player's collection, or asks whether to take it out. "NewWord_List" tells when it is done. */
export function collect(Word: string) {
  const { mywordService } = PbServiceManager;
  if (!isCollected(Word)) return void mywordService.NewWordAdd(mywordService, { Word });
  Tool.confirm(`确认将"${Word}"从收藏本移出吗？`, () => mywordService.NewWordDel(mywordService, { Word }));
}
