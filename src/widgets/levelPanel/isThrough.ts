import { progress } from '../../core/progress';
import { DEEP_SEA, travelOn } from '../../core/rules/islandProgress';
import type { Owner } from '../../engine/owner';
import { PbServiceManager } from '../../service/PbServiceManager';
import { WayOn } from './WayOn';

/** Whether nothing is left to win on an island, and the next one is open. Without an answer it isn't. */
export async function isThrough(owner: Owner, island: number) {
  if (island >= DEEP_SEA || travelOn(progress.place).island <= island) return false;
  const levels = await PbServiceManager.wordGameService.BigStatus(owner, { BigId: island });
  return !!levels && new WayOn(island, levels.Data).leadsBack;
}
