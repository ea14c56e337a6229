import type { WordBook } from '../../content/words/books';
import { ELSEWHERE } from '../../src/core/gameRecords';
import { isModeOpen, WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { SetProgress } from '../../src/net/protocol/adventure';
import { bookPrize } from '../rules/prize';
import { isPassed, resume } from '../rules/run';
import { type BookSet, passedIn, passIn, seriesOf } from '../rules/shelf';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { pay } from './gains';
import { asksFor, keepOpen } from './keepOpen';
import { endSet, quickestIn } from './pace';
import { takeAnswer } from './takeAnswer';
import { advance } from './week';

/** A unit of a book, by its number, in one mode. */
export interface BookPlace {
  book: WordBook;
  unit: number;
  mode: WordMode;
}

const wordsOf = ({ book, unit }: BookPlace) => book.units[unit].words.map(({ word }) => word);

export const leftIn = ({ player }: Session, place: BookPlace) =>
  player.bookSets.find(
    (set) => set.series === seriesOf(place.book) && set.mode === place.mode && asksFor(set, wordsOf(place)),
  );

/** The words as the player left them, or from the first one on. */
export function openSet(session: Session, place: BookPlace) {
  const { player, now } = session;
  const { book, mode } = place;
  if (!(mode in WordMode)) throw new Refusal('没有这个模式');
  const begun = { series: seriesOf(book), mode, words: wordsOf(place), answers: [], startedAt: now() };
  const set: BookSet = leftIn(session, place) ?? begun;
  player.bookSets = keepOpen(player.bookSets, set);
  return set;
}

/** A player who looks at the words again goes on from here: the time in between doesn't count. */
export function lookAt(session: Session, place: BookPlace) {
  const set = resume(openSet(session, place));
  const { startedAt, answeredAt = startedAt } = set;
  set.startedAt = session.now() - (answeredAt - startedAt);
  return set;
}

/** Takes the answer to a word of a book. The last word of the unit tells how it went. */
export function answerInBook(session: Session, place: BookPlace, word: string, right: boolean): SetProgress {
  if (!wordsOf(place).includes(word)) throw new Refusal('这个单词不在本单元');
  const set = openSet(session, place);
  set.answeredAt = session.now();
  const close = () => closeSet(session, place, set);
  const isMissed = !!set.missed?.includes(word);
  // In guided study a player sees a word until they know it, so only then it is done.
  if (place.mode === WordMode.Study && !right) {
    if (!isMissed) set.missed = [...(set.missed ?? []), word];
    return {};
  }
  return takeAnswer(session, set, { word, right: right && !isMissed, source: ELSEWHERE, close });
}

function closeSet(session: Session, place: BookPlace, set: BookSet): SetProgress {
  const { player } = session;
  const { book, unit, mode } = place;
  const isOpen = isModeOpen(mode, passedIn(player.shelf, book, unit));
  const { startedAt, words } = set;
  const time = session.now() - startedAt;
  const { isReal, costTime } = endSet(session, {
    needed: quickestIn(place.mode, words.length),
    time,
    startedAt,
  });
  const passed = isOpen && isReal && (mode === WordMode.Study || isPassed(set));
  player.bookSets = player.bookSets.filter((each) => each !== set);
  // Some modes start over without asking for the words again.
  openSet(session, place);
  return {
    Data: passed ? keepPass(session, place) : {},
    PassFlag: passed ? 1 : 2,
    CostTime: costTime,
  };
}

/** Books take no stamina, so each mode of a unit pays once. */
function keepPass(session: Session, { book, unit, mode }: BookPlace) {
  const { shelf } = session.player;
  const passed = passedIn(shelf, book, unit);
  if (passed.includes(mode)) return {};
  passIn(shelf, book, unit, mode);
  advance(session, wordModes[mode].weekTask);
  const prize = bookPrize(mode);
  pay(session, prize);
  return prize;
}
