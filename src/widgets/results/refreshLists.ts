import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import type { SourceKind } from '../../core/rules/wordPlay/sources';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';

const OF_REVIEW_TOOLS: SourceKind[] = ['review', 'errorBook', 'collection'];

/** What the review tools show has changed after an exercise with their words. */
export function refreshLists(asker: Owner, kind: SourceKind) {
  if (!OF_REVIEW_TOOLS.includes(kind)) return;
  const { gameService } = PbServiceManager;
  gameService.gameErrorNum(asker);
  gameService.memoNums(asker);
  tellTickets();
}

/** Tickets for the prize machine that have come since they were counted last. */
export async function ticketsWon(asker: Owner) {
  const tickets = () => GameData.userInfoModule.extend?.RaffleNum ?? 0;
  const before = tickets();
  await PbServiceManager.accountService.RaffleInfo(asker);
  return tickets() - before;
}

/** Those that no result has shown. The exercise has closed by then. */
async function tellTickets() {
  const won = await ticketsWon(GameData);
  if (won > 0) Tool.tip(`复习奖励：抽奖券+${won}`);
}
