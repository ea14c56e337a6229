import { WordMode } from '../../src/core/rules/wordMode';
import { unitIn } from '../areas/bookAt';
import { spokenSentence } from '../areas/dubbing';
import { wordOfGroup } from '../areas/phonicsGroups';
import { readAloud } from '../player/readAloud';
import { readInBook } from '../player/readInBook';
import { countSound, type HeardSound, hearSound, letterSet, symbolSet } from '../player/saidSounds';
import type { Session } from '../socket/Session';
import { type Reading, scoreReading } from './scoreReading';

/** A field of the uploaded form, empty when it is missing. */
export type Field = (name: string) => string;

/** Something that players read aloud and upload. */
export interface Upload<Heard> {
  /** Judges the recording. Nothing when it isn't one. */
  hear(file: Buffer, field: Field, session: Session): Promise<Heard | undefined>;
  /** What of the recording is kept for the player; all of it when nothing is said. */
  keep?(file: Buffer): Buffer;
  /** What comes of it for the player, who is told what this gives. `SoundFile` is where it can be heard again. */
  count(session: Session, field: Field, heard: Heard, SoundFile: string): object;
}

const hearWord = (file: Buffer, field: Field) => scoreReading(file, field('Word'));

const wordOfLevel: Upload<Reading> = {
  hear: hearWord,
  count: (session, field, { Score, PhoneScore }, SoundFile) =>
    readAloud(session, field('Word'), Score, { PhoneScore, SoundFile }),
};

const wordOfBook: Upload<Reading> = {
  hear: hearWord,
  count(session, field, { Score, PhoneScore }, SoundFile) {
    const [TypeName, BookName, Grade, Unit] = ['TypeName', 'BookName', 'Grade', 'Unit'].map(field);
    const place = unitIn({ TypeName, BookName, Grade, Unit }, WordMode.Reading);
    return readInBook(session, place, field('Word'), Score, { PhoneScore, SoundFile });
  },
};

/** A letter or a phonetic symbol, by its number. */
const soundOf = (set: typeof letterSet): Upload<HeardSound> => ({
  hear: async (file, field) => hearSound(set, Number(field('Id')), file),
  count: ({ player }, _field, heard, SoundFile) => countSound(player, set, heard, SoundFile),
});

/** By where they are sent to, below "/audio/". */
export const uploads = {
  'word/game': wordOfLevel,
  game: wordOfLevel,
  classification: wordOfBook,
  'phonics/group': wordOfGroup,
  speech: spokenSentence,
  'phonics/letter': soundOf(letterSet),
  'phonics/symbol': soundOf(symbolSet),
};
