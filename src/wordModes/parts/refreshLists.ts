import type { SourceKind } from '../../core/rules/wordPlay/sources';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';

/** What the review tools show has changed after an exercise with their words. */
export function refreshLists(asker: Owner, kind: SourceKind) {
  const { gameService, accountService } = PbServiceManager;
  if (kind !== 'review' && kind !== 'errorBook') return;
  if (kind === 'review') gameService.memoNums(asker);
  else {
    gameService.gameErrorNum(asker);
    gameService.gameErrorWords(asker);
  }
  accountService.RaffleInfo(asker);
}
