import type { Phone } from '../heard';
import { american, splitSymbols } from '../phonetics';
import type { LetterPairs } from './letterPairs';

/** Letters with the sound they make; a split vowel also has the place of its second letter. */
export interface Piece {
  letters: string;
  at: number;
  uk: string;
  us: string;
  stress: string;
  /** No lesson taught these letters with this sound. */
  isGuess: boolean;
}

interface Path {
  cost: number;
  pieces: Piece[];
}

const MOST_LETTERS = 4;
const MOST_PHONES = 3;
/** The cost of letters and a sound that were never seen together. */
const GUESS = 16;

const vowelBefore = /[aeiouy]/;

/** Gives every letter its sound, by what is most usual; nothing when letters and sounds don't fit at all. */
export function align(word: string, phones: Phone[], pairs: LetterPairs): Piece[] | undefined {
  const letters = word.toLowerCase();
  const known = new Map<string, Path | undefined>();

  const piece = (at: number, size: number, from: number, count: number, text: string): Path | undefined => {
    const heard = phones.slice(from, from + count);
    const uk = heard.map(({ symbol }) => symbol).join('');
    const cost = pairs.cost(text, uk);
    const isGuess = cost === undefined;
    // Only letters sound: is-n-'-t.
    if (uk && /[^a-z_]/.test(text)) return undefined;
    // Endings only: lev-el, but cel-eb-ri-ty. And "rre" is no "re": cu-rr-e-nt.
    if (text === 'el' && uk === 'əl' && at + size < letters.length) return undefined;
    if (text === 're' && letters[at - 1] === 'r') return undefined;
    // Two vowels that meet are no diphthong: influence.
    if (count > 1 && splitSymbols(uk)?.length !== count) return undefined;
    // The second letter of "rr" and "ll" doesn't part from the first: be-rr-y, b-a-ll.
    const last = text[text.length - 1];
    if (/^[aeiou].*[rl]$/.test(text) && letters[at + size] === last && phones[from + count]?.symbol === last)
      return undefined;
    if (isGuess && (size > 1 || count > 1)) return undefined;
    const stress = heard.map((phone) => phone.stress).join('');
    return {
      cost: cost ?? GUESS,
      pieces: [{ letters: text.replace(/./, word[at]), at, uk, us: '', stress, isGuess }],
    };
  };

  const rest = (at: number, from: number): Path | undefined => {
    if (at === letters.length) return from === phones.length ? { cost: 0, pieces: [] } : undefined;
    const key = `${at} ${from}`;
    if (!known.has(key)) known.set(key, best(at, from));
    return known.get(key);
  };

  const best = (at: number, from: number): Path | undefined => {
    const ways: Path[] = [];
    const follow = (first: Path | undefined, next: () => Path | undefined) => {
      const then = first && next();
      if (first && then)
        ways.push({ cost: first.cost + then.cost, pieces: [...first.pieces, ...then.pieces] });
    };
    for (let size = 1; size <= Math.min(MOST_LETTERS, letters.length - at); size++)
      for (let count = 0; count <= Math.min(MOST_PHONES, phones.length - from); count++)
        follow(piece(at, size, from, count, letters.slice(at, at + size)), () =>
          rest(at + size, from + count),
        );
    // A vowel, a consonant of one or two letters, and the e that makes the vowel long.
    for (const size of [1, 2]) {
      const end = at + size + 1;
      if (!vowelBefore.test(letters[at]) || letters[end] !== 'e' || /[aeiouyr]/.test(letters[end - 1]))
        continue;
      if (/[aeo]/.test(letters[at - 1] ?? '') || (size === 2 && letters[at + 1] === letters[at + 2]))
        continue;
      const vowel = piece(at, 1, from, 1, `${letters[at]}_e`);
      if (!vowel || vowel.pieces[0].isGuess) continue;
      const between = piece(at + 1, size, from + 1, 1, letters.slice(at + 1, end));
      follow(vowel, () => {
        const then = between && rest(end + 1, from + 2);
        return (
          between && then && { cost: between.cost + then.cost, pieces: [...between.pieces, ...then.pieces] }
        );
      });
    }
    return ways.sort((a, b) => a.cost - b.cost)[0];
  };

  return rest(0, 0)?.pieces;
}

/**
 * Differences between the accents that the game doesn't write, and that the synthesiser hears now one way, now the
 * other.
 */
const alike = (sound: string): string =>
  sound
    .replace(/ː/g, '')
    .replace(/i/g, 'ɪ')
    .replace(/a(?![ɪʊ])/g, 'æ');

const isWeak = (sound: string) => /^[əɪi]?$/.test(sound);

/** How badly an American sound fits where another was expected. */
function misfit(expected: string, heard: string): number {
  if (expected === heard) return 0;
  if (alike(expected) === alike(heard)) return 0.1;
  if (expected === `${heard}r`) return 0.5;
  if (isWeak(expected) && isWeak(heard)) return 0.5;
  // patient, ancient
  if (expected === 'ʃ' && heard === 'tʃ') return 0.5;
  const isVowelSound = (sound: string) => /^j?[ʌɒəɪʊeæiɑɔɜua]/.test(sound);
  if (isVowelSound(expected) && isVowelSound(heard)) return 1 + Math.abs(expected.length - heard.length) / 10;
  return expected && heard ? 3 : 2;
}

/** Adds how Americans say each piece: as it follows from the British sound, or as it was heard if that differs. */
export function addAmerican(pieces: Piece[], phones: Phone[]): Piece[] {
  const sounds = phones.map(({ symbol }) => symbol);
  const known = new Map<string, { cost: number; cuts: number[] }>();
  const rest = (index: number, from: number): { cost: number; cuts: number[] } => {
    if (index === pieces.length) return { cost: (sounds.length - from) * 5, cuts: [] };
    const key = `${index} ${from}`;
    const before = known.get(key);
    if (before) return before;
    const expected = american(pieces[index].letters, pieces[index].uk);
    const ways = [0, 1, 2, 3].flatMap((count) => {
      const to = from + count;
      if (to > sounds.length) return [];
      const then = rest(index + 1, to);
      return [
        { cost: misfit(expected, sounds.slice(from, to).join('')) + then.cost, cuts: [to, ...then.cuts] },
      ];
    });
    const best = ways.sort((a, b) => a.cost - b.cost)[0];
    known.set(key, best);
    return best;
  };
  const { cuts } = rest(0, 0);
  return pieces.map((piece, i) => {
    const expected = american(piece.letters, piece.uk);
    const isFirst = !piece.at && piece.uk === 'ɪ';
    const heard = sounds.slice(cuts[i - 1] ?? 0, cuts[i]).join('');
    return { ...piece, us: isFirst || misfit(expected, heard) < 1 ? expected : heard };
  });
}
