import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import { PbServiceManager } from '../service/PbServiceManager';

/** Opens the page of a word, from any list of words, and gives what was found. Of several quick taps the last one counts. */
export async function openWordDetail(Word: string) {
  const { mywordService } = PbServiceManager;
  const lookup = {};
  latest = lookup;
  const found = (await mywordService.gameWord(lookup, { Word }))?.Data;
  if (latest !== lookup) return;
  if (!found?.Word) return void Tool.tip('未查找到结果');
  openScreen('WordDetailsDialog', found);
  return found;
}

let latest: object | undefined;
