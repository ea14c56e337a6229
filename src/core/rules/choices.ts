import type { Meant } from '../wordRecords';

/** Signs that say little about a meaning, those of numbers among them: 十三 is no synonym of 十四. */
const LITTLE = '的地得了着子有不第几一二三四五六七八九十百千万在每小们';
/** Signs that only name the kind of a thing: 红色 is no synonym of 蓝色. */
const KINDS = '色月天星期洲方面国节饭车球树机形属于自己宾格';
const SMALL = new RegExp(`[^\\p{Script=Han}]|[${LITTLE}${KINDS}]`, 'gu');

/** Nobody should have to choose between 最后 and 最终. English texts are alike only when they are the same. */
function meanAlike(one: string, other: string) {
  const signs = one.replace(SMALL, '');
  return one === other || [...other.replace(SMALL, '')].some((sign) => signs.includes(sign));
}

/** A note in brackets, as in 有人（用于疑问句）, only tells a meaning from one with another note. */
function areSame(one: string, other: string) {
  const [bare, otherBare] = [one, other].map((meaning) => meaning.replace(/（.*?）/g, ''));
  return one === other || one === otherBare || bare === other;
}

/** What an answer says, and after that the other meanings that are right. */
type Meanings = readonly string[];

/** A word as the server tells it. */
export const meaningsOf = ({ Cn, Also = [] }: Meant): Meanings => [Cn, ...Also];

/**
 * Adds others to the answers that are chosen already, until there are `count`. Each of them can be told from those before
 * it. Only where the others don't suffice for that, some are alike, but what one says is never right for another, too.
 */
export function choicesFor<T>(
  chosen: readonly T[],
  others: readonly T[],
  count: number,
  say: (answer: T) => Meanings,
): T[] {
  const choices = chosen.map((answer) => ({ answer, meanings: say(answer) }));
  const offered = others.map((answer) => ({ answer, meanings: say(answer) }));
  for (const areAlike of [meanAlike, areSame])
    for (const other of offered) {
      if (choices.length >= count) break;
      if (!choices.some((one) => areMixedUp(one.meanings, other.meanings, areAlike))) choices.push(other);
    }
  return choices.map(({ answer }) => answer);
}

const areMixedUp = (one: Meanings, other: Meanings, areAlike: typeof meanAlike) =>
  one.some((meaning) => areAlike(meaning, other[0]) || other.includes(meaning)) ||
  other.some((meaning) => areAlike(meaning, one[0]));
