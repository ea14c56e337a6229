import { dayOf } from '../rules/day';
import { keepDiary } from '../rules/diary';
import type { Session } from '../socket/Session';

/** Who answers, and when. */
type Answering = Pick<Session, 'player' | 'now'>;

/** The error book fills itself with words that were wrong. */
export function noteMistake({ player, now }: Answering, word: string) {
  player.mistakes[word] = now();
}

/** Some exercises ask a missed word again a moment later: the word is known only when it is right on another day. */
export function noteAnswer(session: Answering, word: string, right: boolean) {
  const { mistakes, diary } = session.player;
  const today = dayOf(session.now());
  if (!right) noteMistake(session, word);
  else if (Object.hasOwn(mistakes, word) && dayOf(mistakes[word]) !== today) delete mistakes[word];
  keepDiary(diary, today, word);
}
