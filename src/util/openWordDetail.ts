import { PbServiceManager } from '../service/PbServiceManager';
import { openScreen } from './openScreen';
import { Tool } from './Tool';

/** Opens the page of a word, from any list of words. Of several quick taps the last one counts. */
export function openWordDetail(word: string) {
  PbServiceManager.mywordService.gameWord(word, (found) => {
    if (found?.Word) openScreen('WordDetailsDialog', found);
    else Tool.tip('未查找到结果');
  });
}
