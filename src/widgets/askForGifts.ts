import type { Owner } from '../engine/owner';
import { PbServiceManager } from '../service/PbServiceManager';

/**
 * Brings the achievements and the steps of the growth guide that were completed meanwhile. Servers tell of most of them
 * only when asked, and taking one gift can earn the next.
 */
export async function askForGifts(caller: Owner) {
  PbServiceManager.achievementService.achInfo(caller);
  await PbServiceManager.accountService.accountNewbieTask(caller);
}
