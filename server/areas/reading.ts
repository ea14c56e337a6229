import type { SpeechScore } from '../../src/net/protocol/speech';
import { LEFT, readAloud } from '../player/readAloud';
import type { Run } from '../rules/run';
import type { Answers } from '../socket/handlers';
import { hearSent } from '../speech/hearSent';
import { judgeReading } from '../speech/judges';
import type { Reading } from '../speech/scoreReading';
import type { Upload } from '../speech/Upload';

export const wordOfLevel: Upload<Reading & { run?: Run }, SpeechScore> = {
  async hear(file, field, reader) {
    const { run } = reader.session.player;
    const reading = await judgeReading(file, field('Word'), reader);
    return reading && { run, ...reading };
  },
  /** Who has left while this was judged has begun another set, in which it answers nothing. */
  count(session, field, { run, ...heard }, SoundFile) {
    const place = run === session.player.run ? undefined : LEFT;
    return readAloud(session, field('Word'), heard, SoundFile, place);
  },
};

/** Words of a level that were read aloud. */
export const reading = {
  'WordGame.SoundCommit': hearSent(wordOfLevel),
  'WordGame.SoundScoreCommit': (session, { Word, Score }) => readAloud(session, Word, { Score }),
} satisfies Answers<'reading'>;
