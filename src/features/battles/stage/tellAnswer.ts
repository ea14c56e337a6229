import type { Dialog } from '../../../engine/screen';
import { WordFlag } from '../../../net/protocol/answerFlag';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { WordAnswer } from '../../../service/wordAnswers';
import { awaitReply } from '../../../widgets/playing/awaitReply';

/** Tells the server of an answer. The first answer to a word counts, so no other word is asked until it is taken. */
export function tellAnswer(screen: Dialog, { word, right, costTime: CostTime }: Omit<WordAnswer, 'mode'>) {
  const told = { Word: word.word, WordFlag: right ? WordFlag.Right : WordFlag.Wrong, CostTime };
  return awaitReply(screen, PbServiceManager.wordGameService.WordSubmit, told);
}
