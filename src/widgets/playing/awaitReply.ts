import type { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { showWait } from '../../app/showWait';
import { Tool } from '../../app/Tool';
import type { Owner } from '../../engine/owner';
import { wallClock } from '../../engine/time/clock';

const ASK_EVERY = 8000;
const QUESTION = '网络有点慢，成绩还在路上。再等一会儿吗？';

export type Screen = Owner & { isClose: boolean; close(): void };
export type Ask<Fields extends unknown[], Reply> = (
  owner: Owner,
  ...fields: Fields
) => Promise<Reply | undefined>;

/**
 * Sends an answer or a result, and waits for the reply. It is sent once, and comes through whatever happens to the
 * line: asked anew it would count twice. So the player waits on for the same reply, or leaves. A refused answer gets no
 * reply.
 *
 * `const reply = await awaitReply(this, wordGameService.WordSubmit, answer)`; `handIn` also sends again what was
 * refused.
 */
export function awaitReply<Fields extends unknown[], Reply>(
  screen: Screen,
  ask: Ask<Fields, Reply>,
  ...fields: Fields
) {
  let question: ConfirmDialog | undefined;
  const offer = () => {
    endWait();
    if (screen.isClose) return;
    const wait = () => wallClock.after(ASK_EVERY, offer, screen);
    question = Tool.confirmLoss(['late', QUESTION], ['不等了', () => screen.close()], ['再等等', wait]);
  };
  const endWait = showWait(offer);
  return new Promise<Reply | undefined>((here) => {
    // The reply also ends the waiting of a screen that has closed.
    ask({}, ...fields).then((reply) => {
      endWait();
      wallClock.cancel(offer, screen);
      question?.close();
      if (!screen.isClose) here(reply);
    });
  });
}
