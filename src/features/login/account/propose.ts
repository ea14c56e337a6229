import { lockWhile } from '../../../app/lockWhile';
import type { Screen } from '../../../engine/screen';
import type { ButtonRunTime } from '../../../kit/runTime/ButtonRunTime';
import { PbServiceManager } from '../../../service/PbServiceManager';

/** Sends what a player writes to the makers of the game. `taken` runs when it has arrived. */
export async function propose(screen: Screen, button: ButtonRunTime, Content: string, taken: () => void) {
  const asked = PbServiceManager.accountService.accountProposalRequest(screen, { Content });
  if (await lockWhile(button, asked)) taken();
}
