import { mutipleWord, symbolData } from '../../src/core/tables/letterBoards';
import { type Fault, slipAt, Unfit } from '../slips';
import { type Word, wordsWithSlip } from '../words';
import { findWord } from '../words/findWord';
import { groupIn } from '../words/sounds';
import { fileOf, type Line, linesBelow, partsOf, readLine, readLines, writtenSlips } from '../written';

/** Letters that sound together, and words to read with them. */
export interface LetterGroup {
  letters: string;
  symbols: string;
  words: string[];
}

const FILE = 'texts/letterGroups.txt';
const LEVELS = ['1', '2', '3', '4', '5'];
/** So many groups stand in a row of the board. */
const WIDTH = 6;

/** "at=æt cat hat bat" */
export function readGroup(text: string): LetterGroup {
  const [, letters, symbols, words] = /^([a-z_-]+)\s*=\s*(\S+)\s+(.+)$/.exec(text) ?? [];
  if (!words)
    throw new Unfit(
      '字母、读音和单词要写成“ch=tʃ chair school chick peach”',
      'write letters, sounds and words as "ch=tʃ chair school chick peach"',
    );
  if (/[=,，]/.test(words))
    throw new Unfit(
      '两组之间写“;”，单词之间只写空格',
      'write ";" between two groups, and only blanks between words',
    );
  return { letters, symbols, words: words.split(/\s+/) };
}

/** The groups of a line, which may end with ";". */
export const groupTexts = (text: string) =>
  text
    .split(/[;；]/)
    .map((group) => group.trim())
    .filter(Boolean);

const seen = new Set<string>();

/** Cards, films and passes are known by the letters. */
function readNew(text: string) {
  const group = readGroup(text);
  if (seen.has(group.letters)) throw new Unfit('这些字母已经有一组了', 'these letters have a group already');
  seen.add(group.letters);
  return group;
}

/** How a group sounds in a word, when that is one of its sounds. */
const soundOf = ({ letters, symbols }: LetterGroup, word: Word) =>
  groupIn(word, letters).find((found) => symbols.split(',').includes(found.symbols));

/** The same for one of its own words, which has to be taught and may need a picture. */
function soundIn(text: string, group: LetterGroup, cards: number) {
  const { letters, symbols, words } = group;
  const word = findWord(text);
  if (!word)
    throw new Unfit(
      `课文里没有这个单词，请给 ${letters} 换一个`,
      `no lesson teaches it; take another word for ${letters}`,
    );
  const sound = soundOf(group, word);
  if (!sound)
    throw new Unfit(
      `${letters} 在这个单词里不读 ${symbols}，请换一个单词`,
      `${letters} isn't ${symbols} in it; take another word`,
    );
  if (words.indexOf(text) < cards && !word.picture.length)
    throw new Unfit(
      `没有图，不能放在 ${letters} 的卡片上，请把它写在有图的单词后面`,
      `has no picture for the card of ${letters}; let it stand behind words that have one`,
    );
  return { text, sound: sound.symbols };
}

/** The groups of a row, with the words in which they sound as they should. */
export function groupsIn(row: Line): LetterGroup[] {
  const groups = groupTexts(row.text).flatMap((text) => {
    const line = { ...row, text };
    const group = readLine(line, readNew, undefined);
    if (!group) return [];
    const cards = mutipleWord[group.letters] ?? 1;
    const written = group.words.filter((text) => !wordsWithSlip.has(text)).map((text) => ({ ...line, text }));
    const tell = (...fault: Fault) => writtenSlips.push({ ...line, name: group.letters, fault });
    const taught = written.flatMap(({ text }) => findWord(text) ?? []);
    if (taught.length && !taught.some((word) => soundOf(group, word))) {
      tell(
        `在这些单词里都不读 ${group.symbols}，请照课文里的写法写`,
        `isn't ${group.symbols} in any of its words; write it as they are written in the lessons`,
      );
      return [];
    }
    const words = readLines(written, (text) => soundIn(text, group, cards));
    const shown = new Set(words.slice(0, cards).map(({ sound }) => sound));
    const { length } = group.words;
    if (new Set(group.words).size < length || length < 4 || length > 8)
      tell('要有 4 到 8 个不同的单词', 'needs 4 to 8 different words');
    if (cards > 1 && shown.size < group.symbols.split(',').length)
      tell('有一个读音没有卡片', 'has a sound that no card shows');
    return words.length ? [{ ...group, words: words.map(({ text }) => text) }] : [];
  });
  if (groups.length > WIDTH)
    writtenSlips.push(
      slipAt(row, [`超过了 ${WIDTH} 组，请另起一行`, `has more than ${WIDTH} groups; begin a new line`]),
    );
  return groups.slice(0, WIDTH);
}

const parts = partsOf(FILE);

/** By level from the first, and by row. What is wrong with them is named. */
export const letterGroups: LetterGroup[][][] = LEVELS.map((level) => {
  const rows = linesBelow(level, LEVELS, parts);
  const labels = symbolData[Number(level)]?.length ?? rows.length;
  if (!rows.length || rows.length !== labels)
    writtenSlips.push({
      file: fileOf(FILE),
      line: rows[0]?.line,
      name: `== ${level}`,
      fault: [
        `下面有 ${rows.length} 行，而 src/core/tables/letterBoards.ts 里有 ${labels} 个名称，两边要一样多`,
        `has ${rows.length} rows, and ${labels} labels in src/core/tables/letterBoards.ts`,
      ],
    });
  return rows.length ? rows.map(groupsIn) : [[]];
});

const groups = new Map(letterGroups.flat(2).map((group) => [group.letters, group]));

/** The first word of a group; for groups with more cards `nr` counts them from 1. */
export const wordOnCard = (letters: string, nr: string) => groups.get(letters)?.words[(Number(nr) || 1) - 1];
