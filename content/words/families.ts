import type { Derivative } from '../../src/net/protocol/dictionary';
import { meaningsIn, sensesOf, type Word } from './Word';

/** Words that are made of each other: rain, rainy, rainbow. All follows from what the lessons tell of their parts. */

interface Piece {
  text: string;
  meaning: string;
  /** Whether the part is that word, and no beginning or ending. */
  isWord: boolean;
}

/** Parts that are only spelled like a word, or mean something else than it does: the "or" of "sailor" is a person. */
const spelledLikeWords = [
  ...['in（不）', 'less（没有）', 'let（小）', 'or（东西）', 'or（人）', 'ship（关系）', 'wise（方式）'],
  ...['culture（栽培）', 'grand（长一辈的）', 'grand（隔一代的）', 'port（运送）'],
  ...['and（和）', 'the（那）', 'an（人）', 'ant（人）', 'able（能……的）'],
  ...['cycle（轮子）', 'extra（超出）', 'phone（声音）', 'script（写）', 'work（织成的东西）'],
];

const read = new WeakMap<Word, Piece[]>();

/** "rain（雨）+ bow（弓）", read once: each word looks for its parts in all others. */
function piecesOf(word: Word): Piece[] {
  const known = read.get(word);
  if (known) return known;
  const pieces = [...(word.more.root ?? '').matchAll(/(\w+)（(.+?)）/g)].map(([whole, text, meaning]) => ({
    text,
    meaning,
    isWord: !spelledLikeWords.includes(whole),
  }));
  read.set(word, pieces);
  return pieces;
}

/** Also where a name has a capital: the sun of "Sunday". */
const mark = (word: string, part: string) => word.replace(new RegExp(part, 'i'), '<b>$&</b>');

/** What a word means in another that grew out of it: "table" is 表格 in "timetable". */
const meantIn = (word: Word, stem: string) =>
  piecesOf(word).find(({ text, isWord }) => isWord && text === stem)?.meaning;

/** As which part of speech the root means that, also where its lesson says 越过 for 过, or nothing of it. */
function posOf(root: Word, meaning: string) {
  const senses = sensesOf(root);
  const sense = senses.find((each) => meaningsIn([each]).includes(meaning));
  return (sense ?? senses.find(({ cn }) => cn.includes(meaning)) ?? root).pos;
}

/** For each part of the word: the other words that have it too, in the same sense. */
export function familiesOf(word: Word, words: readonly Word[]) {
  return piecesOf(word).flatMap(({ text, meaning }) => {
    const others = words.filter(
      (other) =>
        other !== word && piecesOf(other).some((piece) => piece.text === text && piece.meaning === meaning),
    );
    const wordAffixInfoList = others.map((other) => ({
      word: other.word,
      labelWord: mark(other.word, text),
      wordRememberMethodHighlight: [mark(other.more.root ?? '', text)],
    }));
    return others.length ? [{ meanCnGroup: meaning, wordAffixInfoList }] : [];
  });
}

/** The words that grew out of a root where it has this meaning, below it. */
function treeOf(stem: string, meanCn: string, words: readonly Word[]): Derivative[] {
  const root = words.find((other) => other.word === stem);
  if (!root) return [];
  const grown = words.filter((other) => meantIn(other, stem) === meanCn);
  const node = (each: Word, level: number): Derivative => ({
    word: mark(each.word, stem),
    character: each.pos,
    meanCn: each.cn,
    level,
    rootList: level > 1 && each.more.root ? [each.more.root] : [],
    child: [],
  });
  const child = grown.map((other) => node(other, 2));
  return [{ ...node(root, 1), character: posOf(root, meanCn), meanCn, child }];
}

/** One for each meaning that this word has in others, and one for each word that it is made of. */
export function treesOf(word: Word, words: readonly Word[]): Derivative[] {
  const meanings = new Set(words.flatMap((other) => meantIn(other, word.word) ?? []));
  const own = [...meanings].map((meaning) => ({ text: word.word, meaning }));
  const parts = piecesOf(word).filter(({ isWord }) => isWord);
  return [...own, ...parts].flatMap(({ text, meaning }) => treeOf(text, meaning, words));
}
