/*
 * Checks the games of the phonics course as data. Single broken questions go through gameFaults to
 * see that each kind of fault is named, and the real questions are flattened into one list from
 * which every spoken or shown item is looked up among the voices and pictures. Other tests hold
 * the numbers of lessons, the facts that must differ between games, and the share of words known
 * from the islands.
 */
import { expect, it } from 'vitest';
import { courseGames } from '../../content/phonics/courseGames';
import { gameFaults, rivals } from '../../content/phonics/gameFaults';
import { phonicsLessons } from '../../content/phonics/lessons';
import { medals } from '../../content/tables/medals';
import { islandUnits, wordsIn } from '../../content/words';
import { pictureAt } from '../../server/content/pictures';
import { voiceAt } from '../../server/content/voices';
import type { Question } from '../../src/core/courseRecords';
import { commaList, letterOf, partnersOf } from '../../src/core/rules/courseQuestions/lists';
import { fillGap, gapOf, shownAndSaid } from '../../src/core/rules/courseQuestions/titles';
import { type GameName, gameRecords } from '../../src/core/tables/miniGames';

it('gives each game a screen, a picture, a preload set and a medal of its own', () => {
  // Four lists: three facts of the game records, and the numbers of the medals. Each list is
  // compared with itself alone, so a screen may equal a medal number.
  const lists: (string | number)[][] = [
    ...(['screen', 'pict', 'source'] as const).map((fact) => gameRecords.map((game) => game[fact])),
    medals.map(({ MedalId }) => MedalId),
  ];
  // An item is kept where it stood earlier in its list, so [4, 7, 4] gives [4], and the failure
  // shows which value is doubled.
  expect(lists.flatMap((list) => list.filter((each, i) => list.indexOf(each) < i))).toEqual([]);
});

it('leaves each lesson its number, under which players keep their stars', () => {
  const titles = ['ABC', '短元音 a：at an ap', '元音组合 oa 和 ow', '词尾 tion、ture 和 ful'];
  // Stars are kept under the Id, so a lesson put in between must not shift these. The four titles
  // are samples from the start, the middle and the end.
  expect(titles.map((title) => courseGames.find(({ Info }) => Info === title)?.Id)).toEqual([1, 15, 51, 78]);
});

// The last column is only a part of the message. In the race rows a word is ambiguous when its
// letters and its sound disagree: "cake" is listed as right but has no ai, and "paint" is listed
// as wrong but has it.
it.each<[GameName, Question['Title'], answer: string, option: string, fault: string]>([
  ['喂鲸鱼', '', 'cat,dog', '', 'too few or too many words'],
  ['跳格子', '听音选单词', 'cat', 'cat,dog', '"cat" has too few wrong answers'],
  ['跳格子', '听音选单词', 'see', 'see,sea,dog', '"see" and "sea" sound alike'],
  ['跳格子', '听音选图片/单词', 'cat', 'cat,dog,must', '"must" has no picture'],
  ['飞船探险', '听音选组合', 'ai', 'ay,ee,oa', '"ai" and "ay" sound alike'],
  ['疯狂赛车', '找出有 ai 的单词', 'rain,tail,snail,train,cake', 'dog,cat', '"cake" may be right or wrong'],
  ['疯狂赛车', '找出有 ai 的单词', 'rain,tail,snail,train', 'dog,paint', '"paint" may be right or wrong'],
])('names what is wrong in %s with "%s" %s | %s', (GameName, Title, Answer, Option, fault) => {
  const Details = [{ Id: 1, Title, Answer, Option }];
  // A real game lends the remaining fields. Its name and stars are replaced, so the one question
  // under test is all that can be at fault there.
  const [game] = courseGames;
  const [[, found]] = gameFaults({ ...game, GameName, Stars: [{ Star: 1, Details }] });
  expect(found).toContain(fault);
});

const questions = courseGames.flatMap(({ GameName, Stars }) =>
  Stars.flatMap(({ Details }) => Details.map((asked) => ({ GameName, asked }))),
);

it('has a voice for all that is said, and a picture for all that is shown', () => {
  // These three games are left out of the checks that go through rivals; their titles and answers
  // are still looked up below.
  const choosing = questions.filter(
    ({ GameName }) => !['海钓王', '字母排序', '听音选字母'].includes(GameName),
  );
  // A title with a gap is spoken with its first answer filled in, and another title by the part
  // that is said. Matching questions also speak the partners in their options.
  const spoken = questions.flatMap(({ asked: { Title, Answer, Option } }) => {
    const gap = gapOf(Title);
    const said = gap ? fillGap(gap, commaList(Answer)[0]) : shownAndSaid(Title).said;
    return [said ?? [], Title.startsWith('匹配') ? partnersOf(Option).flat() : []].flat();
  });
  const chosen = choosing.flatMap(({ GameName, asked }) => rivals(GameName, asked)).flat(2);
  // Single letters and items with a bar are dropped, as the lookup below is for voices under
  // words/.
  const said = [...spoken, ...chosen].filter((item) => !letterOf(item) && !item.includes('|'));
  expect([...new Set(said)].filter((item) => !voiceAt(`words/${item}`))).toEqual([]);
  const shown = choosing
    .filter(({ asked }) => asked.Title.includes('图片'))
    .flatMap(({ GameName, asked }) => rivals(GameName, asked))
    .flat(2);
  expect([...new Set(shown)].filter((item) => !pictureAt(`smallgame/imgs/words/${item}.png`))).toEqual([]);
});

it('mostly takes words that the first four islands teach', () => {
  const taught = new Set(wordsIn(islandUnits.slice(0, 4).flat()).map(({ word }) => word));
  const used = [...new Set(phonicsLessons.flatMap(({ groups }) => groups.flatMap(({ words }) => words)))];
  // Repeated words count once. Of 200 different words 181 must be taught, since 180 would be
  // exactly 0.9 and fail.
  expect(used.filter((word) => taught.has(word)).length / used.length).toBeGreaterThan(0.9);
});
