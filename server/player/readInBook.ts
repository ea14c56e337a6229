import type { Session } from '../socket/Session';
import { answerInBook, type BookPlace, openSet } from './bookSets';
import { type Heard, readAloud } from './readAloud';

/** A word of a book's unit that was read aloud. */
export const readInBook = (
  session: Session,
  place: BookPlace,
  word: string,
  heard: Heard,
  SoundFile?: string,
) =>
  readAloud(session, word, heard, SoundFile, {
    set: () => openSet(session, place),
    accept: (read) => answerInBook(session, place, read, true),
  });
