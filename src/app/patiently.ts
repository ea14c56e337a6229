import { isDead, type Owner } from '../engine/owner';
import { wallClock } from '../engine/time/clock';
import { Tool } from './Tool';

/** A quick answer needs no overlay, which would only flash. */
const A_MOMENT = 600;
/** By then a dead connection was noticed, and a new one has brought the answer. */
const PATIENCE = 22_000;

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
    // Who has left in the meantime must not leave the overlay behind.
    const wait = {};
    let isOpen = true;
    const end = (answer?: Answer) => {
      isOpen = false;
      wallClock.cancelAll(wait);
      Tool.hiedLoading();
      if (!owner.isClose && !isDead(owner)) told(answer);
    };
    const giveUp = () => {
      if (!owner.isClose) Tool.tip('网络不稳定，请稍后再试');
      end();
    };
    wallClock.after(A_MOMENT, () => Tool.showLoading(), wait);
    wallClock.after(PATIENCE, giveUp, wait);
    ask(wait, ...fields).then((answer) => isOpen && end(answer));
  });
}
