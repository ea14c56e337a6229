import { WordMode } from '../../src/core/rules/wordMode';
import { LEFT, readAloud } from '../player/readAloud';
import { readInBook } from '../player/readInBook';
import { countSound, type HeardSound, hearSound, letterSet, symbolSet } from '../player/saidSounds';
import type { Run } from '../rules/run';
import { judgeReading } from '../speech/judges';
import type { Reading } from '../speech/scoreReading';
import type { Field, Upload } from '../speech/Upload';
import { answeredIn } from './bookAt';
import { spokenSentence } from './dubbing';
import { wordOfGroup } from './phonics';

const hearWord = (file: Buffer, field: Field) => judgeReading(file, field('Word'));

const wordOfLevel: Upload<Reading & { run?: Run }> = {
  async hear(file, field, { player: { run } }) {
    const reading = await hearWord(file, field);
    return reading && { run, ...reading };
  },
  /** Who has left while this was judged has begun another set, in which it answers nothing. */
  count(session, field, { run, ...heard }, SoundFile) {
    const place = run === session.player.run ? undefined : LEFT;
    return readAloud(session, field('Word'), heard, SoundFile, place);
  },
};

const wordOfBook: Upload<Reading> = {
  hear: hearWord,
  count(session, field, heard, SoundFile) {
    const [TypeName, BookName, Grade, Unit] = ['TypeName', 'BookName', 'Grade', 'Unit'].map(field);
    const Word = field('Word');
    const place = answeredIn(session, { TypeName, BookName, Grade, Unit }, WordMode.Reading, Word);
    return readInBook(session, place, Word, heard, SoundFile);
  },
};

/** A letter or a phonetic symbol, by its number. */
const soundOf = (set: typeof letterSet): Upload<HeardSound> => ({
  hear: (file, field) => hearSound(set, Number(field('Id')), file),
  count: ({ player }, _field, heard, SoundFile) => countSound(player, set, heard, SoundFile),
});

/** Uploads by where they are sent to, below "/audio/". */
export const uploads = {
  'word/game': wordOfLevel,
  game: wordOfLevel,
  classification: wordOfBook,
  'phonics/group': wordOfGroup,
  speech: spokenSentence,
  'phonics/letter': soundOf(letterSet),
  'phonics/symbol': soundOf(symbolSet),
};
