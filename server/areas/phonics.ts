/*
 * Runs the phonics course: lists letters, symbols and letter groups with the player's results,
 * opens the words of a group and takes in recordings. A recording goes through a pair of
 * functions, where hear judges the sound and count enters the outcome for the player; hearSent
 * adapts the same pairs to the SoundCommit entries. The lists read their results from player.said
 * and player.groups, and they tell films which video the next unfinished item will need.
 */
import type { LetterGroup } from '../../content/texts/letterGroups';
import { findWord } from '../../content/words/findWord';
import { listedWord } from '../../content/words/records';
import type { Word } from '../../content/words/Word';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import type { PhonicsLetter, SpokenSound } from '../../src/net/protocol/phonics';
import type { SpeechScore } from '../../src/net/protocol/speech';
import { askedIn, openGroup, readGroup } from '../player/readGroup';
import {
  countSound,
  type HeardSound,
  hearSound,
  letterSet,
  letters,
  type SoundSet,
  symbolSet,
  symbols,
} from '../player/saidSounds';
import { boardOf, groupFilm, groupWithId, shareRead } from '../rules/letterGroups';
import { resume } from '../rules/run';
import type { Answers } from '../socket/handlers';
import { hearSent } from '../speech/hearSent';
import { judgeReading } from '../speech/judges';
import type { Reading } from '../speech/scoreReading';
import type { Upload } from '../speech/Upload';
import { refuse } from './refuse';

/**
 * Throws for an unknown id, so callers can use the result without checking it.
 */
const groupAt = (id: number) => groupWithId(id) ?? refuse('没有这个字母组合');

const letterFilm = (letter: string) => `assets/phonics/letter/${letter}.mp4`;
/** What is seen first of the letters, and of each level of groups. */
const firstFilms = [letterFilm('a'), ...[1, 2, 3, 4, 5].map((level) => groupFilm(boardOf(level)[0].group))];

/**
 * Letters and symbols share this code and differ only in the set passed in. The set has to be the
 * same for hear and count, since ids are looked up and results entered by it.
 */
const soundOf = <Progress extends { FRate: number }>(
  set: SoundSet<Progress>,
): Upload<HeardSound, SpokenSound & Progress> => ({
  // Form fields arrive as text, hence the conversion to a number.
  hear: (file, field, reader) => hearSound(set, Number(field('Id')), file, reader),
  count: ({ player }, _field, heard, SoundFile) => countSound(player, set, heard, SoundFile),
});
export const letterSound = soundOf(letterSet);
export const symbolSound = soundOf(symbolSet);

export const wordOfGroup: Upload<Reading & { group: LetterGroup; word: string }, SpeechScore> = {
  async hear(file, field, reader) {
    const group = groupAt(Number(field('Id')));
    // The word is settled with askedIn before any judging, so a throw there spares the work on the
    // recording.
    const word = askedIn(reader.session, group, field('Word'));
    const reading = await judgeReading(file, word, reader);
    // An empty reading is passed on as it is. Otherwise group and word travel with the scores, and
    // count needn't look them up again.
    return reading && { group, word, ...reading };
  },
  count: (session, _field, { group, ...heard }, SoundFile) => readGroup(session, group, heard, SoundFile),
};

/** Letters and phonetic symbols, said aloud one at a time; letter groups, and the words that are read to each. */
export const phonics = {
  'PhonicsKids.Symbol'({ player: { said } }, _fields, { films }) {
    const List = symbols.map(({ id, text, url }) => ({
      Id: id,
      Symbol: text,
      Score: said.symbols[id] ?? 0,
      VideoUrl: `assets/phonics/symbol/${url}`,
    }));
    // Takes the first symbol in list order that is still below GOOD_ENOUGH; an unspoken one has
    // score 0. If none is left, films gets undefined.
    films.soonNeeded(List.find(({ Score }) => Score < GOOD_ENOUGH)?.VideoUrl);
    return { Data: { ...symbolSet.progress(said.symbols), List } };
  },

  'PhonicsKids.Letter'({ player: { said } }, _fields, { films }) {
    const List = letters.map(
      ({ id, letter, sound }): PhonicsLetter => ({
        Id: id,
        Upper: letter.toUpperCase(),
        Low: letter,
        Symbol: `[${sound}]`,
        Score: said.letters[id] ?? 0,
        PassFlag: said.letters[id] >= GOOD_ENOUGH ? 1 : 0,
        VideoUrl: letterFilm(letter),
        SpellVideo: `assets/phonics/write/${letter}.mp4`,
      }),
    );
    // For a letter never spoken the comparison above is undefined >= GOOD_ENOUGH, which is false,
    // so its PassFlag is 0 and it counts as open.
    const next = List.find(({ PassFlag }) => !PassFlag);
    films.soonNeeded(next?.VideoUrl, next?.SpellVideo);
    return { Data: { ...letterSet.progress(said.letters), List } };
  },

  'PhonicsKids.Passed'({ player: { said, groups } }, _fields, { films }) {
    const rates = [
      letterSet.progress(said.letters).FRate,
      ...[1, 2, 3, 4, 5].map((level) => shareRead(groups, level)),
    ];
    // rates and firstFilms must keep the same order: letters first, then levels 1 to 5. With rates
    // 100, 100, 40 the index is 2, the film of level 2. If all are at 100 the index is -1, which
    // gives undefined.
    films.soonNeeded(firstFilms[rates.findIndex((rate) => rate < 100)]);
    return { Data: rates };
  },

  'PhonicsKidsLetter.SoundCommit': hearSent(letterSound),
  'PhonicsKidsSymbol.SoundCommit': hearSent(symbolSound),

  'PhonicsKids.Group'({ player: { groups } }, { Level }, { films }) {
    const level = Number(Level);
    // A place on the board may have no group; it is told with empty Letters and PassFlag '0'.
    const List = boardOf(level).map(({ id, group }) => ({
      Id: id,
      Letters: group?.letters ?? '',
      PassFlag: group && groups.passed.includes(group.letters) ? '1' : '0',
      VideoUrl: groupFilm(group),
    }));
    // Places without a group carry '0' as well, so Letters has to be tested too, or one of them
    // could be taken for the next group.
    films.soonNeeded(List.find(({ Letters, PassFlag }) => Letters && PassFlag === '0')?.VideoUrl);
    return { Data: { FRate: shareRead(groups, level), List } };
  },

  'PhonicsKids.GroupWord'(session, { Id }) {
    // LastIndex is the number of answers so far: after three answers it is 3, which is the fourth
    // word counted from 0.
    const { words, answers } = resume(openGroup(session, groupAt(Id)));
    return {
      Data: { SubJson: words.map((word) => listedWord(findWord(word) as Word)), LastIndex: answers.length },
    };
  },

  'PhonicsKidsGroup.SoundCommit': hearSent(wordOfGroup),
} satisfies Answers<'phonics'>;
