/** Signs that say little about a meaning, those of numbers among them: 十三 is no synonym of 十四. */
const LITTLE = '的地得了着子有不第几一二三四五六七八九十百千万在每小们';
/** Signs that only name the kind of a thing: 红色 is no synonym of 蓝色. */
const KINDS = '色月天星期洲方面国节饭车球树机形属于自己宾格';
const SMALL = new RegExp(`[^\\p{Script=Han}]|[${LITTLE}${KINDS}]`, 'gu');

/** Nobody should have to choose between 最后 and 最终. English texts are alike only when they are the same. */
export function meanAlike(one: string, other: string) {
  const signs = one.replace(SMALL, '');
  return one === other || [...other.replace(SMALL, '')].some((sign) => signs.includes(sign));
}

/**
 * The right answer and after it wrong ones, `count` in all. Each of them can be told from those before it. Only where the
 * others don't suffice for that, some are alike, but never the same.
 */
export function choicesFor<T>(
  right: T,
  others: readonly T[],
  count: number,
  textOf: (answer: T) => string,
  areAlike = (one: T, other: T) => meanAlike(textOf(one), textOf(other)),
): T[] {
  const areSame = (one: T, other: T) => textOf(one) === textOf(other);
  const choices = [right];
  for (const areMixedUp of [areAlike, areSame])
    for (const other of others)
      if (choices.length < count && !choices.some((one) => areMixedUp(one, other))) choices.push(other);
  return choices;
}
