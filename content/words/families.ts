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
  ...['and（和）', 'the（那）', 'ant（人）', 'able（能……的）'],
  ...['phone（声音）', 'script（写）', 'work（织成的东西）'],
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

const grewFrom = (word: Word, stem: string) =>
  piecesOf(word).some(({ text, isWord }) => isWord && text === stem);

/** What the root means in the first of them, should its lesson tell that: "train" is 训练 beside "training". */
function rootMeaning([first]: readonly Word[], root: Word) {
  const meant = piecesOf(first).find(({ text }) => text === root.word)?.meaning ?? '';
  const sense = sensesOf(root).find((each) => meaningsIn([each]).includes(meant));
  return sense && { character: sense.pos, meanCn: meant };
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

/** The words that grew out of this one, or of a part of it, below that part. */
export function treesOf(word: Word, words: readonly Word[]): Derivative[] {
  const parts = piecesOf(word).filter(({ isWord }) => isWord);
  const stems = [word.word, ...parts.map(({ text }) => text)];
  return stems.flatMap((stem) => {
    const root = words.find((other) => other.word === stem);
    const grown = words.filter((other) => grewFrom(other, stem));
    if (!root || !grown.length) return [];
    const node = (each: Word, level: number, child: Word[] = []): Derivative => ({
      word: mark(each.word, stem),
      character: each.pos,
      meanCn: each.cn,
      level,
      rootList: level > 1 && each.more.root ? [each.more.root] : [],
      child: child.map((other) => node(other, level + 1)),
    });
    return [{ ...node(root, 1, grown), ...rootMeaning(grown, root) }];
  });
}
