import type { Fault, Slip } from '../slips';
import { slipIn } from './check';
import { composeTiles } from './compose';
import { findWord } from './findWord';
import { nearWords } from './near';
import type { Entry } from './read';
import type { Word } from './Word';

/** Every way to pick so many tiles one after the other. */
function picks(tiles: string[], count: number): string[] {
  if (!count) return [''];
  return tiles.flatMap((tile, at) => picks(tiles.toSpliced(at, 1), count - 1).map((rest) => tile + rest));
}

function* faultsOf(word: Word): Generator<Fault> {
  const { word: text, chunks, cn, say } = word;
  const small = text.toLowerCase();
  // Editors begin lines with capitals.
  if (say.some(({ en }) => en.includes(small) && !en.includes(text)))
    yield [`例句里写的是“${small}”，单词也请这样写`, `is "${small}" in its sentence: write it so here, too`];
  const tiles = composeTiles(word);
  const ways = picks(tiles, chunks.length).filter((way) => way === chunks.join(''));
  // Equal own pieces, as in banana, may change places.
  if (tiles.length !== 4 || ways.length !== (new Set(chunks).size < chunks.length ? 2 : 1))
    yield [
      `拆成 ${chunks.join('+')} 还能拼成别的样子，请换个地方拆开`,
      `its pieces ${chunks.join('+')} can be put together in another way, too; cut it elsewhere`,
    ];
  if (new Set([cn, ...nearWords(word).map((other) => other.cn)]).size !== 5)
    yield [
      '旁边凑不出四个别的意思来选，请和更多单词放在一起',
      'has no four other meanings to choose from beside it; teach it among more words',
    ];
}

/** Words that an exercise can't ask well among the others. */
export const exerciseSlips = (entries: Entry[]): Slip[] =>
  entries.flatMap((entry) =>
    entry.word ? [...faultsOf(findWord(entry.name) ?? entry.word)].map((what) => slipIn(entry, what)) : [],
  );
