/*
 * Runs a table of calls twice, first with the runtime's own methods and then with the functions of
 * BROUGHT put in their place, and expects equal results. The first run is the yardstick, so no
 * expected value is written down. Between the runs the built-ins of the whole process are changed,
 * and they are put back before the comparison.
 */
import { expect, test } from 'vitest';
import { BROUGHT } from '../../src/engine/browser/olderBrowsers';

/**
 * The 1 stands twice, so a search from the end has to give index 3 and not 1.
 */
const list = [3, 1, 2, 1];
const bytes = Uint8Array.from(list);
const isOne = (value: number) => value === 1;
/**
 * The cases are functions, so a run calls whatever methods are installed at that moment. Where
 * list is returned beside a copy, a method that sorted or cut it in place would show.
 */
const CASES = [
  () => [0, 3, -1, -4, -5, 9, 1.7].map((index) => [list.at(index), bytes.at(index), 'word'.at(index)]),
  () => [list.findLast(isOne), list.findLastIndex(isOne), bytes.findLast(isOne), bytes.findLastIndex(isOne)],
  () => [list.findLast((value) => value > 3), list.findLastIndex((value) => value > 3)],
  () => [list.toReversed(), bytes.toReversed(), list],
  () => [list.toSorted(), [10, 9, 1].toSorted(), list.toSorted((a, b) => b - a), bytes.toSorted(), list],
  () => [list.toSpliced(1, 2), list.toSpliced(-1, 0, 7, 8), list],
  () => [list.with(0, 9), list.with(-1, 9), bytes.with(1, 9), list],
  () => ['a.b.c'.replaceAll('.', '$&-'), 'aAa'.replaceAll(/a/gi, 'b'), 'ab'.replaceAll('', '-')],
  () => ['a+b+'.replaceAll('+', (sign) => `(${sign})`)],
  () => [Object.hasOwn({ a: undefined }, 'a'), Object.hasOwn({}, 'toString'), Object.hasOwn([1], 0)],
  () => [URL.canParse('http://a.b/c'), URL.canParse('/c'), URL.canParse('/c', 'http://a.b')],
];
const results = () => CASES.map((run) => run());

test('what older browsers lack does the same there', () => {
  const expected = results();
  const own = BROUGHT.map(([owner]) => Object.getOwnPropertyDescriptors(owner));
  for (const [owner, functions] of BROUGHT)
    for (const [name, value] of Object.entries(functions))
      Object.defineProperty(owner, name, { value, configurable: true });
  const brought = results();
  BROUGHT.forEach(([owner, functions], i) => {
    for (const name of Object.keys(functions)) {
      // A name that the owner had gets its old descriptor back. One that it lacked is deleted,
      // since a leftover undefined would still count as a property.
      if (own[i][name]) Object.defineProperty(owner, name, own[i][name]);
      else Reflect.deleteProperty(owner, name);
    }
  });
  expect(brought).toEqual(expected);
});
