import type { LessonGameName } from '../../src/core/tables/miniGames';
import { Unfit } from '../slips';
import { groupTexts, type LetterGroup, readGroup } from '../texts/letterGroups';
import { words } from '../words';
import { check, fileOf, type Line, partsOf, readLine, writtenSlips } from '../written';
import { games, topics } from './course';

export type Topic = keyof typeof topics;

export interface PhonicsLesson {
  /** Where it is written. */
  line: Line;
  id: number;
  level: string;
  game: LessonGameName;
  /** A review plays with the groups since the last one. */
  isReview: boolean;
  topic: Topic;
  title: string;
  /** What the first lessons teach: "ABC". Those after them teach groups. */
  letters: string;
  groups: LetterGroup[];
}

const symbolsOf = new Map(words.map(({ word, uk }) => [word, uk.replace(/[ˈˌ]/g, '')]));
const UNFIT = /^(ass|beer|dead|die|drunk|gun|hell|kill|sex|war|wine)$/;

/** How each group sounds wherever the course says it. */
const voices = new Map<string, string>();

function readTaught(text: string) {
  const group = readGroup(text);
  const { letters, symbols, words } = group;
  for (const word of words) {
    // A word that the list doesn't know is simple enough to sound as it is written.
    const sounds = symbolsOf.get(word) ?? symbols;
    if (!word.includes(letters.replace('-', '')) || !sounds.includes(symbols))
      throw new Unfit(
        `${letters} 在“${word}”里不读 ${symbols}，请换一个单词`,
        `${letters} isn't ${symbols} in "${word}"; take another word`,
      );
    if (UNFIT.test(word))
      throw new Unfit(`“${word}”不适合孩子，请换一个单词`, `"${word}" isn't for children; take another word`);
  }
  const voice = voices.get(letters) ?? symbols;
  if (voice !== symbols)
    throw new Unfit(
      `${letters} 在另一课里读 ${voice}，请多写几个字母来区分`,
      `${letters} is ${voice} in another lesson; write longer letters`,
    );
  voices.set(letters, symbols);
  return group;
}

const FILE = 'phonics/lessons.txt';
const parts = partsOf(FILE);
const idOf = (text: string) => Number(text.split('|')[0]);
const ids = parts.flatMap(({ lines }) => lines.map(({ text }) => idOf(text)));

function readLesson(line: Line, level: string, sinceReview: LetterGroup[]): PhonicsLesson {
  const [, game, topic, title, taught = ''] = line.text.split('|').map((cell) => cell.trim());
  const id = idOf(line.text);
  // Of two lessons with the same number nobody can tell which one players know.
  if (!id || ids.filter((each) => each === id).length > 1)
    throw new Unfit('要有一个别的课没用过的编号', 'needs a number that no other lesson ever had');
  check(game, Object.keys(games));
  check(topic, Object.keys(topics));
  const place = { line, id, level, game: game as LessonGameName, topic: topic as Topic };
  const isReview = topic === '复习';
  if (level === 'L1') {
    if (!/^[A-Z]+$/.test(taught))
      throw new Unfit(
        '请在最后写上教哪些字母，例如“ABC”',
        'write the letters that it teaches at its end, as "ABC"',
      );
    return { ...place, isReview, title, letters: taught, groups: [] };
  }
  const groups = isReview ? sinceReview : groupTexts(taught).map(readTaught);
  if (!groups.length)
    throw new Unfit('没有字母组合，请写在最后', 'has no letter groups; write them at its end');
  const reviewTitle = `复习（${groups[0].letters}-${groups[groups.length - 1].letters}）`;
  return { ...place, isReview, title: isReview ? reviewTitle : title, letters: '', groups };
}

function readLessons() {
  const lessons: PhonicsLesson[] = [];
  for (const { name, lines } of parts)
    for (const line of lines.filter(({ text }) => text)) {
      const lastReview = lessons.findLastIndex(({ isReview }) => isReview);
      const sinceReview = lessons.slice(lastReview + 1).flatMap(({ groups }) => groups);
      const lesson = readLine(line, () => readLesson(line, `L${name.text}`, sinceReview), undefined);
      if (lesson) lessons.push(lesson);
    }
  return lessons;
}

/** Lessons in course order; reviews come with the groups they go over. */
export const phonicsLessons = readLessons();

// Without a lesson a game would be an empty card in the menu.
for (const name of Object.keys(games).filter((name) => !phonicsLessons.some(({ game }) => game === name)))
  writtenSlips.push({
    file: fileOf(FILE),
    name,
    fault: ['没有一课用到这个游戏，请安排给一课', 'no lesson plays this game; give it to one'],
  });

/** What the course says aloud: its letter groups by their sound, and words, such as "up", as they are. */
export function courseVoices(): Map<string, { text: string; symbols?: string }> {
  const groups = phonicsLessons.flatMap(({ groups }) => groups);
  return new Map([
    ...groups.map(({ letters, symbols }) => [letters, { text: letters, symbols }] as const),
    ...groups.flatMap(({ words }) => words.map((text) => [text.toLowerCase(), { text }] as const)),
  ]);
}
