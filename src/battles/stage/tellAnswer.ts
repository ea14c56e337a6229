import { patiently } from '../../app/patiently';
import { WordFlag } from '../../net/protocol/answerFlag';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { WordAnswer } from '../../service/wordAnswers';
import { askAgain } from '../../widgets/playing/askAgain';

/**
 * Tells the server of an answer. The first one to a word counts, so nobody is asked for another while it is on its way:
 * who loses patience waits on for the same reply, or leaves. Nothing comes when the answer was refused.
 */
export async function tellAnswer(
  screen: Parameters<typeof askAgain>[1],
  { word, right, costTime: CostTime }: Omit<WordAnswer, 'mode'>,
) {
  const told = { Word: word.word, WordFlag: right ? WordFlag.Right : WordFlag.Wrong, CostTime };
  let isOnItsWay = true;
  const replied = PbServiceManager.wordGameService.WordSubmit({}, told).finally(() => {
    isOnItsWay = false;
  });
  for (;;) {
    const reply = await patiently(screen, () => replied);
    if (reply || !isOnItsWay) return reply;
    await new Promise<void>((again) => askAgain(again, screen));
  }
}
