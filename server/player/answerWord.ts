import { DEEP_SEA } from '../../src/core/rules/islandProgress';
import { WordMode } from '../../src/core/rules/wordMode';
import type { SetProgress } from '../../src/net/protocol/adventure';
import { isReview } from '../rules/offered';
import { cardAt } from '../rules/progress';
import type { Run } from '../rules/run';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { finishRun, passHistory } from './finish';
import { takeAnswer } from './takeAnswer';
import { beginRun } from './wordSets';

/** Takes one answer of the running set. The last word of a unit closes it; a level waits for its end. */
export function answerWord(session: Session, word: string, right: boolean): SetProgress {
  const { run } = session.player;
  if (!run?.words.includes(word)) throw new Refusal('这个单词不在本关');
  const close = () => (run.unit ? closeUnit(session, run) : {});
  return takeAnswer(session, run, { word, right, source: run.island, close });
}

function closeUnit(session: Session, run: Run): SetProgress {
  // Some modes start over without asking for the words again.
  beginRun(session, run);
  const { passed, prize, costTime } = finishRun(session, run);
  return {
    Data: prize,
    PassFlag: passed ? 1 : 2,
    PassHistory: passHistory(session),
    CostTime: costTime,
    CardNo: passed ? winCard(session, run) : undefined,
  };
}

/** The card of a level comes with its first composed unit, that of a review with any. */
function winCard({ player }: Session, { island, level, mode }: Run) {
  const card = cardAt(island, level);
  const wins = mode === WordMode.Compose || isReview(island, level);
  if (!wins || island >= DEEP_SEA || player.cards.includes(card)) return;
  player.cards.push(card);
  return card;
}
