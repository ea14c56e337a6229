/*
 * Checks the rules for choosing a word book: which editions, kinds and grades are offered, what is
 * marked as new, and how typed text finds and sorts books. Plain objects with a Name go in and the
 * joined names are compared, so an expectation fixes the order as well as the choice.
 */
import { expect, it } from 'vitest';
import { gradeWeight, inOrder, matcher } from '../../../src/features/wordBooks/choose/bookSearch';
import {
  isNewBook,
  isNewEdition,
  shownEditions,
  shownGrades,
  shownTypes,
} from '../../../src/features/wordBooks/choose/editions';

const named = (...names: string[]) => names.map((Name) => ({ Name }));
const namesOf = (all: readonly { Name: string }[]) => all.map(({ Name }) => Name).join(' ');

it.each([
  ['小学', '人教版 人教版|2.0 译林版', '人教版|2.0 译林版'],
  ['小学', '沪教版(新版) MBA 高级|3 北京测试书 词屿分级', '沪教版(新版) 词屿分级'],
  ['中阶段', '沪教版(新版) 人教版', '人教版'],
  ['高阶段', '沪教版(新版) 人教版|2', '沪教版(新版)'],
  ['小学', '', ''],
])('offers in %s, of %s, only %s', (Name, all, shown) => {
  // Splitting '' would give one edition with an empty name instead of an empty list.
  const editions = all ? named(...all.split(' ')) : [];
  expect(namesOf(shownEditions(editions, { Name }))).toBe(shown);
});

it('leaves out kinds and grades that are out of use', () => {
  const types = ['小学', '考级', '教辅'].map((Name) => ({ Name, TypeName: Name }));
  expect(namesOf(shownTypes(types))).toBe('小学');
  const grades = named('九上', '九全');
  // The edition decides about '九全': it is dropped for '人教版|2.0' and kept for '人教版'.
  expect([shownGrades(grades, '人教版|2.0').length, shownGrades(grades, '人教版').length]).toEqual([1, 2]);
});

it('marks what is new', () => {
  const marked = (Name: string) =>
    ['译林版|2', '重庆大学版', '星火高考词汇', '外研社版（某某）', '词屿分级'].filter((name) =>
      isNewEdition(name, { Name }),
    );
  expect(marked('小学')).toEqual(['译林版|2', '重庆大学版', '星火高考词汇', '外研社版（某某）']);
  expect(marked('高阶段')).toEqual(['重庆大学版', '星火高考词汇']);
  expect([isNewBook('译林版', '三上(2025版)'), isNewBook('译林版', '三上')]).toEqual([true, false]);
});

const book = (bookname: string, grade: string) => ({ typename: 'x', bookname, grade, num: 1 });
const BOOKS = [
  book('词屿主题', '五年级上'),
  book('词屿分级|2', '五年级下'),
  book('词屿分级|2', '五年级上'),
  book('词屿分级|2', '一年级上'),
  book('', '五年级上'),
  book('KET核心词', '全一册'),
];
const find = (typed: string) => {
  const match = matcher(typed);
  // A book that does not match adds nothing, as ?? [] is flattened away.
  return inOrder(BOOKS.flatMap((each) => match(each) ?? [])).map(
    ({ bookname, grade }) => `${bookname.split('|')[0]} ${grade}`,
  );
};

it.each([
  // The number has to be there; more of the other signs is better.
  [' 分级五 ', ['词屿分级 五年级上', '词屿分级 五年级下', '词屿主题 五年级上']],
  ['分级', ['词屿分级 一年级上', '词屿分级 五年级上', '词屿分级 五年级下']],
  ['ket', ['KET核心词 全一册']],
  ['分级八', []],
  ['恐龙', []],
])('finds with "%s"', (typed, found) => {
  const hits = find(typed);
  // Weaker hits may follow the expected ones, so only the head is compared. An empty head would
  // fit any result, hence the check below.
  expect(hits.slice(0, found.length)).toEqual(found);
  if (!found.length) expect(hits).toEqual([]);
});

it('orders grades by number, or by year and half', () => {
  const grades = ['一年级上', '一年级下', '三年级', '第2册', '一年级上(2025版)', '总词表'];
  // Digits in the name win, so '一年级上(2025版)' weighs 2025 and not 11001. A year without a half
  // repeats its number, 13003 for the third, and a name with neither goes last.
  expect(grades.map(gradeWeight)).toEqual([11001, 11002, 13003, 2, 2025, 999999]);
});
