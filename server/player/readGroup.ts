import type { LetterGroup } from '../../content/texts/letterGroups';
import { ELSEWHERE } from '../../src/core/gameRecords';
import type { Reward } from '../../src/core/reward';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { WordMode } from '../../src/core/rules/wordMode';
import type { SetProgress } from '../../src/net/protocol/adventure';
import type { GroupSet } from '../rules/letterGroups';
import { isPassed } from '../rules/run';
import type { Session } from '../socket/Session';
import type { Reading } from '../speech/scoreReading';
import { pay } from './gains';
import { keepOpen, stillOpen } from './keepOpen';
import { endSet } from './pace';
import { readAloud } from './readAloud';
import { takeAnswer } from './takeAnswer';

const PRIZE: Reward = { Coin: 100 };
/** From one word to the next: the game shows its score for longer, then says the new word and listens. */
const QUICKEST_READING = 1500;

/** The words of a group as the player left them, or from the first one on. */
export function openGroup({ player, now }: Session, { letters, words }: LetterGroup): GroupSet {
  const { groups } = player;
  const isThis = (set: GroupSet) => set.letters === letters;
  const begun = { letters, mode: WordMode.Reading, words, answers: [], startedAt: now() };
  const set = stillOpen(groups.sets, isThis, words) ?? begun;
  groups.sets = keepOpen(groups.sets, set, isThis);
  return set;
}

/** A player who didn't hear that a word was taken reads it again. Else it is the next word. */
export function askedIn(session: Session, group: LetterGroup, told: string) {
  const { words, answers } = openGroup(session, group);
  return words.includes(told) ? told : words[answers.length];
}

/** Takes a reading of the asked word. The last word tells how the group went. */
export function readGroup(
  session: Session,
  group: LetterGroup,
  { word, Score, PhoneScore }: Reading & { word: string },
  SoundFile?: string,
) {
  const run = openGroup(session, group);
  // A word that was taken only for patience leads on, but counts as missed.
  const right = Score >= GOOD_ENOUGH;
  const close = () => closeGroup(session, run);
  const reading = {
    set: () => openGroup(session, group),
    accept: () => takeAnswer(session, run, { word, right, source: ELSEWHERE, close }),
  };
  return readAloud(session, word, Score, { PhoneScore, SoundFile }, reading);
}

/** The first pass pays, and stays whatever comes later. What nobody can have read that fast is no pass. */
function closeGroup(session: Session, set: GroupSet): SetProgress {
  const { groups } = session.player;
  groups.sets = groups.sets.filter((each) => each !== set);
  const { startedAt, words } = set;
  const needed = QUICKEST_READING * (words.length - 1);
  const { isReal } = endSet(session, { needed, time: session.now() - startedAt, startedAt });
  const passed = isReal && isPassed(set);
  const isPaid = passed && !groups.passed.includes(set.letters);
  if (isPaid) {
    groups.passed.push(set.letters);
    pay(session, PRIZE);
  }
  return { Data: isPaid ? PRIZE : { Coin: 0 }, PassFlag: passed ? 1 : 2 };
}
