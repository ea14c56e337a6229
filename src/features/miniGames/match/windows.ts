import type { CourseGame, Question, Title } from '../../../core/courseRecords';
import { commaList, pairOf, partnersOf } from '../../../core/rules/courseQuestions/lists';
import { randomInt, shuffle } from '../../../engine/random';
import type { LetterVoice } from '../record/media';

/** The friend behind a window: a text to read, or a speaker that says it. */
export interface Hidden {
  item: string;
  isHeard: boolean;
  /** The partners of the text, and whether it is heard. */
  partners: string[];
  seeksHeard: boolean;
}

const NAME_AND_SOUND: Title = '匹配字母名跟字母音';
const WITH_WORDS: Title[] = ['匹配字母和单词', '匹配字母组合和单词'];
/** Letters are known by their names before this lesson. */
const WITH_SOUNDS = 30;

/** Three pairs behind six windows, in any order. */
export function hide({ Title, Answer, Option }: Question): Hidden[] {
  const items = commaList(Answer);
  const partners = partnersOf(Option);
  const pairs = items.map((item, i) =>
    Title === NAME_AND_SOUND ? spoken(item, partners[i]) : written(item, partners[i]),
  );
  return shuffle(pairs.flat());
}

/** Whether a window that opens says what is written in it. */
export const readsAloud = ({ Title }: Question) => WITH_WORDS.includes(Title);

/** The same item once to read and once to hear. Others that sound alike may be taken for it. */
function spoken(item: string, alike: string[] = []): Hidden[] {
  const partners = [item, ...alike];
  return [false, true].map((isHeard) => ({ item, isHeard, partners, seeksHeard: !isHeard }));
}

/** "A|a" names both sides; else any of its words comes with the item. */
function written(item: string, words: string[] = []): Hidden[] {
  const [one, other = words[randomInt(0, words.length - 1)]] = pairOf(item);
  const read = { isHeard: false, seeksHeard: false };
  return [
    { item: one, partners: [other], ...read },
    { item: other, partners: [one], ...read },
  ];
}

export const areFriends = (one: Hidden, other: Hidden) =>
  one.seeksHeard === other.isHeard &&
  other.seeksHeard === one.isHeard &&
  (one.partners.includes(other.item) || other.partners.includes(one.item));

/** First the names of letters, then, lesson by lesson, what they sound like in words. */
export function voiceOf(item: string, level: number, { Id }: CourseGame): LetterVoice {
  if (Id >= WITH_SOUNDS || level === 3) return 'Sound';
  return level === 2 && item.length === 1 ? 'Sound' : 'Letter';
}
