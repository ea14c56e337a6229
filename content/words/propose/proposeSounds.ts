import { american, isVowel, splitSymbols } from '../phonetics';
import { addAmerican, align, type Piece } from './align';
import { hear } from './heard';
import type { LetterPairs } from './letterPairs';
import { handSet, saidInTwoWays } from './oddWords';
import { spellingParts } from './spellingParts';

export interface Proposal {
  parts: string[];
  /** As lessons write them: t=ˈt i=aɪ g=ɡ er=ə */
  sounds: string;
  /** What a person should look at. */
  doubts: string[];
}

export interface Knowledge {
  pairs: LetterPairs;
  isWord: (text: string) => boolean;
}

/** Spelling parts and sounds of a word or phrase; nothing when its letters don't fit what is heard. */
export async function propose(
  text: string,
  knowledge: Knowledge,
  isNoun: boolean,
): Promise<Proposal | undefined> {
  if (handSet.has(text)) return { ...readHandSet(handSet.get(text) as string), doubts: [] };
  const words = text.split(' ');
  const found = await Promise.all(words.map((word) => proposeWord(word, knowledge, words.length > 1)));
  if (found.includes(undefined)) return undefined;
  const each = found as Proposal[];
  const last = each.length - 1;
  return {
    // A phrase is not cut: compose mode takes its words.
    parts: last ? [text] : each[0].parts,
    // BUS stop, but wake UP
    sounds: each
      .map(({ sounds }, i) => (i === (isNoun ? 0 : last) ? sounds : sounds.replace('ˈ', '')))
      .join(' '),
    doubts: each.flatMap(({ doubts }) => doubts),
  };
}

const readHandSet = (line: string) => {
  const [head, sounds] = line.split(' | ');
  return { parts: head.split('·'), sounds };
};

async function proposeWord(
  word: string,
  { pairs, isWord }: Knowledge,
  inPhrase: boolean,
): Promise<Proposal | undefined> {
  const known = handSet.get(word);
  if (known) return { ...readHandSet(known), doubts: [] };
  const heard = await hear(word);
  const aligned = align(word, heard.uk, pairs);
  if (!aligned) return undefined;
  const pieces = addAmerican(aligned, heard.us);
  const parts = spellingParts(word, pieces, isWord);
  const stressed = stressedPiece(pieces, parts, inPhrase);
  return {
    parts,
    sounds: pieces.map((piece) => write(piece, piece === stressed)).join(' '),
    doubts: doubtsOf(word, pieces, heard.uk.filter(({ stress }) => stress === 'ˈ').length),
  };
}

const write = ({ letters, uk, us }: Piece, isStressed: boolean) =>
  `${letters}=${isStressed ? 'ˈ' : ''}${uk}${us === american(letters, uk) ? '' : `/${us}`}`;

/** The piece that begins the stressed syllable; words of one syllable have none, unless they end a phrase. */
function stressedPiece(pieces: Piece[], parts: string[], inPhrase: boolean): Piece | undefined {
  const vowels = pieces.filter(({ uk }) => isVowel(uk));
  if (vowels.length < 2 && !inPhrase) return undefined;
  const loud = vowels.find(({ stress }) => stress.includes('ˈ')) ?? vowels[0];
  let start = 0;
  for (const part of parts) {
    if (loud.at < start + part.length) break;
    start += part.length;
  }
  // A doubled consonant belongs to both sides.
  return pieces.find(({ at, letters, uk }) => uk && at + letters.replace(/_.*/, '').length > start);
}

function doubtsOf(word: string, pieces: Piece[], stresses: number): string[] {
  const doubts: string[] = [];
  if (saidInTwoWays.has(word)) doubts.push('is said in two ways: take the one of your meaning');
  for (const { letters, uk, us, isGuess } of pieces) {
    if (isGuess) doubts.push(`does "${letters}" really sound ${uk ? `[${uk}]` : 'not at all'} here?`);
    if (!splitSymbols(uk) || !splitSymbols(us)) doubts.push(`[${uk}/${us}] is no symbol of the game`);
  }
  const swallowed = pieces
    .slice(1, -1)
    .find(
      ({ letters, uk, at }) =>
        !uk && /^[aiou]|^e$/.test(letters) && at < word.length - (letters === 'e' ? 2 : 1),
    );
  if (swallowed) doubts.push(`"${swallowed.letters}" in its middle is silent: look at the parts`);
  if (stresses > 1) doubts.push('has two stresses: which is the stronger?');
  return doubts;
}
