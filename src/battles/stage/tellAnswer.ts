import type { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { patiently } from '../../app/patiently';
import type { Dialog } from '../../engine/screen';
import { wallClock } from '../../engine/time/clock';
import { WordFlag } from '../../net/protocol/answerFlag';
import type { SetProgress } from '../../net/protocol/wordGame';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { WordAnswer } from '../../service/wordAnswers';
import { askToWait } from '../../widgets/playing/askToWait';

const ASK_EVERY = 8000;

/**
 * Tells the server of an answer. The first one to a word counts, so nobody is asked for another while it is on its way:
 * the player waits on for the same reply, or leaves. Nothing comes when the answer was refused.
 */
export async function tellAnswer(
  screen: Dialog,
  { word, right, costTime: CostTime }: Omit<WordAnswer, 'mode'>,
) {
  const told = { Word: word.word, WordFlag: right ? WordFlag.Right : WordFlag.Wrong, CostTime };
  let question: ConfirmDialog | undefined;
  let isOnItsWay = true;
  const replied = PbServiceManager.wordGameService.WordSubmit({}, told).finally(() => {
    isOnItsWay = false;
    wallClock.cancel(ask, screen);
    question?.close();
  });
  const ask = () => {
    question = askToWait(() => wallClock.after(ASK_EVERY, ask, screen), screen);
  };
  const reply = await patiently(screen, () => replied);
  if (reply || !isOnItsWay) return reply;
  ask();
  return new Promise<SetProgress | undefined>((here) => {
    replied.then((late) => screen.isClose || here(late));
  });
}
