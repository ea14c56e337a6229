import { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { showWait } from '../../app/showWait';
import { wallClock } from '../../engine/time/clock';

const ASK_EVERY = 8000;
const QUESTION = '网络有点慢，成绩还在路上。再等一会儿吗？';

/**
 * Waits for the reply to what was played. It was sent once, and comes through whatever happens to the line: asked anew
 * it would count twice. So the player waits on for the same reply, or leaves. Nothing comes when it was refused.
 *
 * `const reply = await awaitReply(this, wordGameService.ResultUp({}, played));`
 */
export function awaitReply<Reply>(screen: { isClose: boolean; close(): void }, sent: Promise<Reply>) {
  let question: ConfirmDialog | undefined;
  const ask = () => {
    endWait();
    if (screen.isClose) return;
    const wait = () => wallClock.after(ASK_EVERY, ask, screen);
    question = new ConfirmDialog(QUESTION, wait, null, () => screen.close(), '不等了', '再等等');
    question.popup();
  };
  const endWait = showWait(ask);
  return new Promise<Reply>((here) => {
    sent.then((reply) => {
      endWait();
      wallClock.cancel(ask, screen);
      question?.close();
      if (!screen.isClose) here(reply);
    });
  });
}
