import { isDead, type Owner } from '../engine/owner';
import { showWait } from './showWait';
import { Tool } from './Tool';

type Ask<Fields extends unknown[], Answer> = (owner: Owner, ...fields: Fields) => Promise<Answer | undefined>;

/**
 * Asks for what the player can do nothing without: `await patiently(this, wordGameService.BigStatus, { BigId })`. The
 * loading overlay shows that something is on its way. Gives nothing when the answer means no, or takes longer than the
 * player's patience: what comes later then changes nothing.
 */
export function patiently<Fields extends unknown[], Answer>(
  owner: Owner & { isClose?: boolean },
  ask: Ask<Fields, Answer>,
  ...fields: Fields
) {
  return new Promise<Answer | undefined>((told) => {
    const asker = { isClose: false };
    const end = (answer?: Answer) => {
      asker.isClose = true;
      endWait();
      if (!owner.isClose && !isDead(owner)) told(answer);
    };
    const endWait = showWait(() => {
      if (!owner.isClose) Tool.tip('网络不稳定，请稍后再试');
      end();
    });
    // A player who has left in the meantime must not leave the overlay behind.
    ask(asker, ...fields).then((answer) => asker.isClose || end(answer));
  });
}
