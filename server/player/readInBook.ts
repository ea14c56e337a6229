import type { Pronunciation } from '../../src/net/protocol/speech';
import type { Session } from '../socket/Session';
import { answerInBook, type BookPlace, openSet } from './bookSets';
import { readAloud } from './readAloud';

/** A word of a book's unit that was read aloud. */
export const readInBook = (
  session: Session,
  place: BookPlace,
  word: string,
  score: number,
  details?: Pronunciation,
) =>
  readAloud(session, word, score, details, {
    set: () => openSet(session, place),
    accept: (read) => answerInBook(session, place, read, true),
  });
