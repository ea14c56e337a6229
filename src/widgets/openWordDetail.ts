import { openScreen } from '../app/openScreen';
import { patiently } from '../app/patiently';
import { Tool } from '../app/Tool';
import { PbServiceManager } from '../service/PbServiceManager';

/** Opens the page of a word, from any list of words, and gives what was found. Of several that are tapped, the last counts. */
export async function openWordDetail(Word: string) {
  const { mywordService } = PbServiceManager;
  if (latest?.Word === Word) return;
  const lookup = { Word };
  latest = lookup;
  const answer = await patiently(lookup, mywordService.gameWord, { Word });
  if (latest !== lookup) return;
  latest = undefined;
  if (!answer) return;
  const found = answer.Data;
  if (!found?.Word) return void Tool.tip('未查找到结果');
  openScreen('WordDetailsDialog', found);
  return found;
}

/** The word that is being looked up. */
let latest: { Word: string } | undefined;
