import { type TextLook, textWidth } from './measure';
import { piecesOf } from './wrap';

interface Styled {
  text: string;
  look: TextLook;
}

/** What stands together in a line, though its parts may have looks of their own: a marked word and its full stop. */
export type Cluster = (Styled & { width: number })[];

export const widthOf = (cluster: Cluster) => cluster.reduce((sum, { width }) => sum + width, 0);

/** Only what is wider than a line comes apart. */
export function clustersOf(paragraph: readonly Styled[], widest: number): Cluster[] {
  let [index, at] = [0, 0];
  return piecesOf(paragraph.map(({ text }) => text).join('')).flatMap((piece) => {
    const cluster: Cluster = [];
    for (let left = piece.length; left > 0; ) {
      const { text, look } = paragraph[index];
      const part = text.slice(at, at + left);
      if (part) cluster.push({ text: part, look, width: textWidth(part, look) });
      left -= part.length;
      at += part.length;
      if (at === text.length) [index, at] = [index + 1, 0];
    }
    return widthOf(cluster) > widest ? cluster.map((part) => [part]) : [cluster];
  });
}

/** The runs of each line that the author began. */
export function paragraphsOf(runs: readonly Styled[]): Styled[][] {
  const paragraphs: Styled[][] = [[]];
  for (const { text, look } of runs)
    text.split('\n').forEach((part, row) => {
      if (row) paragraphs.push([]);
      paragraphs[paragraphs.length - 1].push({ text: part, look });
    });
  return paragraphs;
}
