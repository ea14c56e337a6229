import type { Word } from '../../content/words';
import { findWord, listedWord } from '../../content/words/records';
import { askedIn, openGroup, readGroup } from '../player/readGroup';
import { boardOf, groupWithId, shareRead } from '../rules/letterGroups';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { scoreSentReading } from '../speech/scoreReading';

function groupAt(id: number) {
  const group = groupWithId(id);
  if (!group) throw new Refusal('没有这个字母组合');
  return group;
}

/** Letter groups of the phonics course, and the words that are read to each. */
export const phonicsGroups: Handlers = {
  'PhonicsKids.Group'({ player: { groups } }, { Level }) {
    const List = boardOf(Number(Level)).map(({ id, group: { letters } = { letters: '' } }) => ({
      Id: id,
      Letters: letters,
      PassFlag: groups.passed.includes(letters) ? '1' : '0',
      VideoUrl: letters && `/assets/phonics/group/${letters}.mp4`,
    }));
    return { Data: { FRate: shareRead(groups, Number(Level)), List } };
  },

  'PhonicsKids.GroupWord'(session, { Id }) {
    const set = openGroup(session, groupAt(Id));
    return {
      Data: {
        SubJson: set.words.map((word) => listedWord(findWord(word) as Word)),
        LastIndex: set.answers.length,
      },
    };
  },

  async 'PhonicsKidsGroup.SoundCommit'(session, { Id, AudioData }) {
    const group = groupAt(Id);
    const word = askedIn(session, group);
    const { Score, PhoneScore } = await scoreSentReading(AudioData, word);
    return readGroup(session, group, word, Score, { PhoneScore });
  },
};
