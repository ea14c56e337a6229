import type { LetterGroup } from '../../content/texts/letterGroups';
import { ELSEWHERE } from '../../src/core/gameRecords';
import type { Reward } from '../../src/core/reward';
import { WordMode } from '../../src/core/rules/wordMode';
import { isEnough } from '../../src/core/rules/wordPlay/winning';
import type { SetProgress } from '../../src/net/protocol/adventure';
import type { GroupSet } from '../rules/letterGroups';
import { isAnswered } from '../rules/run';
import type { Session } from '../socket/Session';
import type { Reading } from '../speech/scoreReading';
import { pay } from './gains';
import { asksFor, keepOpen } from './keepOpen';
import { endSet } from './pace';
import { readAloud } from './readAloud';
import { takeAnswer } from './takeAnswer';

const PRIZE: Reward = { Coin: 100 };
const NO_PRIZE: Reward = { Coin: 0 };
/** From one word to the next: the game shows its score for longer, then says the new word and listens. */
const QUICKEST_READING = 1500;

/** The words of a group as the player left them, or from the first one on. */
export function openGroup({ player, now }: Session, { letters, words }: LetterGroup): GroupSet {
  const { groups } = player;
  const left = groups.sets.find((set) => set.letters === letters && asksFor(set, words));
  const set = left ?? { letters, mode: WordMode.Reading, words, answers: [], startedAt: now() };
  groups.sets = keepOpen(groups.sets, set);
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
  { word, ...heard }: Reading & { word: string },
  SoundFile?: string,
) {
  const run = openGroup(session, group);
  const close = () => closeGroup(session, run);
  return readAloud(session, word, heard, SoundFile, {
    set: () => openGroup(session, group),
    accept(_, isHeard) {
      if (!isHeard && !isAnswered(run, word)) run.unheard = [...(run.unheard ?? []), word];
      return takeAnswer(session, run, { word, right: true, source: ELSEWHERE, close });
    },
  });
}

/**
 * The first pass stays whatever comes later, and pays once most words were said aloud, understood or not. What nobody can
 * have read that fast is no pass.
 */
function closeGroup(session: Session, set: GroupSet): SetProgress {
  const { groups } = session.player;
  groups.sets = groups.sets.filter((each) => each !== set);
  const { letters, startedAt, words, unheard = [] } = set;
  const needed = QUICKEST_READING * (words.length - 1);
  const { isReal } = endSet(session, { needed, time: session.now() - startedAt, startedAt });
  if (!isReal) return { Data: NO_PRIZE, PassFlag: 2 };
  const { passed, unpaid = [] } = groups;
  const isDue = !passed.includes(letters) || unpaid.includes(letters);
  const isPaid = isDue && isEnough(words.length - unheard.length, words.length);
  groups.passed = [...new Set([...passed, letters])];
  groups.unpaid = unpaid.filter((each) => each !== letters);
  if (isPaid) pay(session, PRIZE);
  else if (isDue) groups.unpaid.push(letters);
  return { Data: isPaid ? PRIZE : NO_PRIZE, PassFlag: 1 };
}
