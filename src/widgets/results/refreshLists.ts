import type { SourceKind } from '../../core/rules/wordPlay/sources';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';

const OF_REVIEW_TOOLS: SourceKind[] = ['review', 'errorBook', 'collection'];

/** What the review tools show has changed after an exercise with their words. */
export function refreshLists(asker: Owner, kind: SourceKind) {
  if (!OF_REVIEW_TOOLS.includes(kind)) return;
  const { gameService, accountService } = PbServiceManager;
  gameService.gameErrorNum(asker);
  gameService.memoNums(asker);
  accountService.RaffleInfo(asker);
}
