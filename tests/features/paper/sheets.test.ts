/*
 * Checks the printed word sheets and the text blocks of a word card without a server. The sheets
 * get generated words and are read back row by row: how many fit, what is numbered, and whether
 * long words stay in their column. For the cards, `block` switches on a single kind of content and
 * returns its lines as plain strings, which the long table compares with what a record should
 * yield.
 */
import { expect, it } from 'vitest';
import { CopyTestView, MeanTestView, ReviewCardView } from '../../../src/features/paper/sheets/wordSheets';
import { blocksOf, type CardRecord, chooseEach } from '../../../src/text/paper/cardKinds';

/**
 * Only the first word has a Phonic, so row 1 shows the split spelling 'w·1' while row 2 has to
 * fall back to the plain word 'w2'.
 */
const words = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ Word: `w${i + 1}`, Cn: `词${i + 1}`, Phonic: i ? '' : 'w·1' }));

it.each([
  ['MeanTestView', MeanTestView, 18],
  ['ReviewCardView', ReviewCardView, 18],
  ['CopyTestView', CopyTestView, 14],
] as const)('%s shows the first words of its list, numbered', (_, Sheet, most) => {
  const { sourceTxt, wordList } = new Sheet(words(30), '魔法森林 2-1');
  const rows = wordList.shownCells.map(({ idxTxt, wordTxt }) => `${idxTxt.text} ${wordTxt.text}`);
  expect(sourceTxt.text).toBe('魔法森林 2-1');
  // What is copied stands there as it is written.
  const first = Sheet === CopyTestView ? '1 w1' : '1 w·1';
  expect([rows.length, rows[0], rows[1], rows.at(-1)]).toEqual([most, first, '2 w2', `${most} w${most}`]);
  // With five words the test and review sheets shrink to five rows, but the copy sheet keeps its
  // 14.
  expect(new Sheet(words(5), '').wordList.shownCells.length).toBe(Sheet === CopyTestView ? 14 : 5);
});

it('asks at the right for each word of the page, and never for the one beside it', () => {
  // The meanings must be a rearrangement in which none stays in its own row. The set size shows
  // that each word is asked, the empty filter that none sits beside itself. With 2 words the sole
  // solution is to swap them.
  for (const count of [2, 5, 18]) {
    const rows = new MeanTestView(words(count), '').wordList.shownCells;
    const asked = rows.map(({ meanTxt }) => meanTxt.text);
    expect(new Set(asked).size).toBe(count);
    expect(asked.filter((cn, i) => cn === `词${i + 1}`)).toEqual([]);
  }
});

it('leaves rows to write on where words are missing', () => {
  const { wordList } = new CopyTestView(words(5), '');
  expect(wordList.shownCells.map(({ wordBox }) => wordBox.visible)).toEqual(
    Array.from({ length: 14 }, (_, i) => i < 5),
  );
});

it.each([
  ['MeanTestView', MeanTestView, 142],
  ['ReviewCardView', ReviewCardView, 182],
  ['CopyTestView', CopyTestView, 142],
] as const)('%s keeps a long word whole within its column', (_, Sheet, end) => {
  const long = { Word: 'artificial intelligence at work', Cn: '人工智能' };
  const [{ wordTxt }] = new Sheet([long], '').wordList.shownCells;
  // The lower limit makes sure the word was really drawn and not squeezed to almost nothing; the
  // upper one is where its column ends.
  expect(wordTxt.textWidth * wordTxt.scaleX).toBeGreaterThan(50);
  expect(wordTxt.x + wordTxt.textWidth * wordTxt.scaleX).toBeLessThan(end);
});

const record = (more: object) => ({ Word: 'cat', Cn: '猫', ...more }) as CardRecord;
const group = (cn: string, ...word: string[]) => ({ cn, word });
const phrase = (enLabel: string) => ({ enLabel, meanCn: '猫' });

/** One block of the card, as its lines are read. */
function block(flag: string, more: object) {
  // Just the kind with the given flag is chosen, so at most one block comes back. An undefined
  // result means there is no block at all, while an empty array is a block without lines.
  const [found] = blocksOf(
    record(more),
    chooseEach((kind) => (kind.flag === flag ? 1 : 0)),
  );
  return found?.lines.map((line) => line.map(({ str }) => str).join(''));
}

// The rows mark the limits. A sound hint of 50 characters is shown and one of 51 is dropped, 12
// word forms are cut to 10, and phrases stop at 5 with their tags removed. Synonyms stop at three
// groups of five words, skip the '其他释义' group, and use the card's own meaning where a group has
// none.
it.each([
  ['hasCn', {}, ['猫']],
  [
    'hasExamples',
    {
      Sentences: [
        { En: '', Cn: '' },
        { En: 'A cat.', Cn: '一只猫。' },
      ],
    },
    ['A cat.', '一只猫。'],
  ],
  ['hasExamples', { Sentences: [] }, []],
  ['hasExamples', {}, undefined],
  [
    'hasCiGen',
    {
      Ancillary: '开特',
      cigenzhuji: { prefix: { detail: 'c', explain: '小' }, stem: { detail: '' }, explain: '猫' },
    },
    ['[前缀] c 小', '猫'],
  ],
  ['hasCiGen', { Ancillary: '开'.repeat(50), cigenzhuji: { explain: '' } }, [`[谐音]${'开'.repeat(50)}`]],
  ['hasCiGen', { Ancillary: '开'.repeat(51) }, undefined],
  [
    'hasTransform',
    { word_transform: Array(12).fill({ pos: '复数', word: 'cats' }) },
    Array(10).fill('复数: cats'),
  ],
  [
    'hasPhrase',
    {
      phrase: {
        phrases: [
          { items: Array(3).fill(phrase('a <b>cat</b>')) },
          {},
          { items: Array(3).fill(phrase('cats')) },
        ],
      },
    },
    [...Array(3).fill('a cat 猫'), 'cats 猫', 'cats 猫'],
  ],
  ['hasPhrase', { phrase: { phrases: [{ items: [] }] } }, undefined],
  [
    'hasSynonym',
    {
      synonyms: [
        group('', 'a', 'b', 'c', 'd', 'e', 'f'),
        group('其他释义', 'x'),
        group('2', 'b'),
        group('3', 'c'),
        group('4', 'd'),
      ],
    },
    ['猫', 'a, b, c, d, e', '2', 'b', '3', 'c'],
  ],
  [
    'hasEnglishExplain',
    {
      english_explan: {
        n: [
          { cn: '猫', en: 'a pet' },
          { cn: '虎', en: 'wild' },
        ],
        v: [
          { cn: '呕', en: 'to be sick' },
          { cn: '', en: '' },
        ],
      },
    },
    ['n. 猫', 'a pet', 'n. 虎', 'wild', 'v. 呕', 'to be sick'],
  ],
])('%s of a card says of %j', (flag, more, lines) => {
  expect(block(flag, more)).toEqual(lines);
});
