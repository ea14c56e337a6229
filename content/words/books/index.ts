import { themeNames } from '../../../src/core/tables/wordThemes';
import type { Unit } from '..';
import { bookUnits, byTheme } from './units';

/**
 * The word books that a player can choose. They are lists of our own, made of what the islands teach, and follow no
 * textbook.
 */
export interface WordBook {
  id: number;
  /** The stage, by its key. */
  type: string;
  edition: string;
  grade: string;
  units: BookUnit[];
}

export interface BookUnit extends Unit {
  /** "Unit 3 动物" */
  name: string;
}

interface Stage {
  key: string;
  name: string;
  /** What part of all words was taught when the stage ends. */
  until: number;
  years: string[];
  /** The monster that guards its books. */
  monster: number;
}

const forms = (numbers: string) => [...numbers].map((number) => `${number}年级`);

export const stages: Stage[] = [
  { key: 'primaryschool', name: '小学', until: 0.42, years: forms('一二三四五六'), monster: 10006 },
  { key: 'middleschool', name: '初中', until: 0.6, years: forms('七八九'), monster: 10018 },
  { key: 'highschool', name: '高中', until: 1, years: ['高一', '高二', '高三'], monster: 10053 },
];

const GRADED = '词屿分级';
export const BY_THEME = '词屿主题';
export const editions = [GRADED, BY_THEME];

const WHOLE = '总词表';
/** Whether a book is the list of a whole stage, not of one grade. */
export const isWholeStage = (grade: string) => grade.endsWith(WHOLE);

const gradesOf = ({ years }: Stage) => years.flatMap((year) => [`${year}上`, `${year}下`]);

const named = (units: Unit[]): BookUnit[] =>
  units.map((unit, i) => ({ name: `Unit ${i + 1} ${themeNames[unit.group]}`, ...unit }));

type List = [grade: string, units: Unit[]];

/** A list in as many parts as there are grades, about equally long. */
const deal = (units: Unit[], grades: string[]): List[] =>
  grades.map((grade, i) => {
    const from = (part: number) => Math.round((part * units.length) / grades.length);
    return [grade, units.slice(from(i), from(i + 1))];
  });

function booksOf(stage: Stage, i: number) {
  const from = (part: number) => Math.round(part * bookUnits.length);
  const units = bookUnits.slice(from(stages[i - 1]?.until ?? 0), from(stage.until));
  const grades = gradesOf(stage);
  const bound = (edition: string, lists: List[]) =>
    lists.map(([grade, own]) => ({ type: stage.key, edition, grade, units: named(own) }));
  return [
    ...bound(GRADED, [...deal(units, grades), [`${stage.name}${WHOLE}`, units]]),
    ...bound(BY_THEME, deal(byTheme(units), grades)),
  ];
}

export const wordBooks: WordBook[] = stages.flatMap(booksOf).map((book, i) => ({ id: i + 1, ...book }));
