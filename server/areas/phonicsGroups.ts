/*
 * Serves the letter groups of the phonics course: lists the groups of a level, opens the words of
 * one group and scores words read aloud. A reading comes either inside a request as AudioData or
 * as an uploaded file. Both routes find the group, settle the word with askedIn, score the sound
 * and end in readGroup, so a change to the order of these steps concerns both.
 */
import type { LetterGroup } from '../../content/texts/letterGroups';
import type { Word } from '../../content/words';
import { findWord, listedWord } from '../../content/words/records';
import { askedIn, openGroup, readGroup } from '../player/readGroup';
import { boardOf, groupFilm, groupWithId, shareRead } from '../rules/letterGroups';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { type Reading, scoreReading, scoreSentReading } from '../speech/scoreReading';
import type { Upload } from '../speech/Upload';

function groupAt(id: number) {
  // An unknown id ends in a refusal, so what is returned is always a real group.
  const group = groupWithId(id);
  if (!group) throw new Refusal('没有这个字母组合');
  return group;
}

/** Letter groups of the phonics course, and the words that are read to each. */
export const phonicsGroups = {
  'PhonicsKids.Group'({ player: { groups } }, { Level }, { films }) {
    const level = Number(Level);
    const List = boardOf(level).map(({ id, group }) => ({
      Id: id,
      Letters: group?.letters ?? '',
      PassFlag: group && groups.passed.includes(group.letters) ? '1' : '0',
      VideoUrl: groupFilm(group),
    }));
    // Boards can have places without a group, which also show '0'; testing Letters keeps them from
    // being picked.
    films.soonNeeded(List.find(({ Letters, PassFlag }) => Letters && PassFlag === '0')?.VideoUrl);
    return { Data: { FRate: shareRead(groups, level), List } };
  },

  'PhonicsKids.GroupWord'(session, { Id }) {
    const { words, answers } = openGroup(session, groupAt(Id));
    // With two answers given LastIndex is 2, the position of the third word counted from 0.
    return {
      Data: { SubJson: words.map((word) => listedWord(findWord(word) as Word)), LastIndex: answers.length },
    };
  },

  async 'PhonicsKidsGroup.SoundCommit'(session, { Id, Word = '', AudioData }) {
    const group = groupAt(Id);
    const word = askedIn(session, group, Word);
    // readGroup is called only once the score is there; if scoring throws, nothing is entered for
    // the group.
    return readGroup(session, group, { word, ...(await scoreSentReading(AudioData, word)) });
  },
} satisfies Handlers;

/** The same from the page, which records by itself. */
export const wordOfGroup: Upload<Reading & { group: LetterGroup; word: string }> = {
  async hear(file, field, session) {
    const group = groupAt(Number(field('Id')));
    const word = askedIn(session, group, field('Word'));
    const reading = await scoreReading(file, word);
    // Without a reading the empty value goes back unchanged; otherwise the group is added for
    // count.
    return reading && { group, word, ...reading };
  },
  // Takes group out of the result, so that readGroup gets word and scores in the same shape as
  // from the request above.
  count: (session, _field, { group, ...heard }, SoundFile) => readGroup(session, group, heard, SoundFile),
};
