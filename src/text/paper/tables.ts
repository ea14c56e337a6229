/** A sheet with one row for each word. Its preview shows the table, and the server prints it. */
export interface Table {
  heading: string;
  rows: number;
  rowHeight: number;
  /** The heading of each column, and where it ends. */
  columns: readonly (readonly [heading: string, to: number])[];
  /** Where the line stands that parts questions from answers. */
  middle?: number;
}

/** At the left the meanings are to be written, at the right the words. */
export const meaningTest: Table = {
  heading: '词屿APP-词译测试表',
  rows: 18,
  rowHeight: 40,
  columns: [
    ['Word', 142],
    ['Meaning', 297],
    ['Word', 440],
    ['Meaning', 593],
  ],
  middle: 297,
};

/** Which word of the page is asked at the right of a row: never the one at its left, which would be the answer. */
export const askedBeside = (row: number, count: number) => (row + Math.ceil(count / 2)) % count;

export const copySheet: Table = {
  heading: '词屿APP-单词抄写表',
  rows: 14,
  rowHeight: 52,
  columns: [
    ['Word', 142],
    ['1st', 295],
    ['2nd', 440],
    ['3rd', 593],
  ],
};

/** The size of words to copy, and how high and deep the letters of their font reach, as parts of it. */
export const MODEL_SIZE = 26.5;
const LETTERS = { tall: 0.772, small: 0.416, tail: 0.355 };

export const BASE_LINE = 27.5;
/** The four lines that pupils write English on, in a row: just where the letters of the model end. */
export const WRITING_LINES = [-LETTERS.tall, -LETTERS.small, 0, LETTERS.tail].map(
  (height) => BASE_LINE + height * MODEL_SIZE,
);

/** After so many days a word is asked again. */
export const DAYS = [
  ['D1', 404],
  ['D2', 435],
  ['D4', 465],
  ['D7', 497],
  ['D15', 528],
  ['D30', 560],
  ['D90', 593],
] as const;

export const reviewSheet: Table = {
  heading: '词屿APP-艾宾浩斯复习表',
  rows: 22,
  rowHeight: 32,
  columns: [['Word', 182], ['Meaning', 373], ...DAYS],
  middle: 373,
};

export const SHEET_COLOR = {
  ink: '#33383d',
  pale: '#6d7780',
  rule: '#a9bccb',
  head: '#eef5fb',
  badge: '#dcebf8',
  tickBox: '#8a9aa8',
};
