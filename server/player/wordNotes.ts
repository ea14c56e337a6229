import { dayOf } from '../rules/day';
import { keepDiary } from '../rules/diary';
import type { Session } from '../socket/Session';

/** The error book fills itself: with a word that was wrong, until it is right. */
export function noteMistake({ player, now }: Session, word: string) {
  player.mistakes[word] ??= now();
}

export function noteAnswer(session: Session, word: string, right: boolean) {
  const { player, now } = session;
  if (right) delete player.mistakes[word];
  else noteMistake(session, word);
  keepDiary(player.diary, dayOf(now()), word);
}
