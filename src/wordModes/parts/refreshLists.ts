import type { SourceKind } from '../../core/rules/wordPlay/sources';
import { PbServiceManager } from '../../service/PbServiceManager';

/** What the review tools show has changed after an exercise with their words. */
export function refreshLists(kind: SourceKind) {
  const { gameService, accountService } = PbServiceManager;
  if (kind !== 'review' && kind !== 'errorBook') return;
  if (kind === 'review') gameService.memoNums();
  else {
    gameService.gameErrorNum();
    gameService.gameErrorWords();
  }
  accountService.RaffleInfo();
}
