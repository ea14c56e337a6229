import type { Found } from './findInSentence';

/**
 * Where a Chinese sentence says a meaning. Often that is only a piece of it, as 画 of 画画: the longest that is there
 * counts, and less than half of it means something else. Notes in brackets are no meaning: 倒（牛奶、水）.
 */
export function findMeaning(sentence: string, meaning: string): Found | undefined {
  const senses = meaning.replace(/（.*?）/g, '').match(/\p{Script=Han}+/gu) ?? [];
  const pieces = senses.flatMap((sense) => piecesOf(sense.replace(/(.)的$/, '$1')));
  const word = pieces.sort((a, b) => b.length - a.length).find((piece) => sentence.includes(piece));
  if (!word) return undefined;
  const start = sentence.indexOf(word);
  return { before: sentence.slice(0, start), word, after: sentence.slice(start + word.length) };
}

const piecesOf = (sense: string) =>
  [...sense].flatMap((_, start) =>
    [...sense]
      .map((_, end) => sense.slice(start, end + 1))
      .filter((piece) => piece.length >= sense.length / 2),
  );
