import { type Fault, faultsIn } from '../../slips';
import { writtenName } from '../chineseNames';
import { type Heard, hear, type Phone } from '../heard';
import { american, isVowel, splitSymbols } from '../phonetics';
import type { Word } from '../Word';
import { addAmerican, align, type Piece } from './align';
import type { LetterPairs } from './letterPairs';
import { handSet, toAskAbout } from './oddWords';
import { spellingDoubt } from './spelling';
import { spellingParts } from './spellingParts';

export interface Proposal {
  parts: string[];
  /** As lessons write them: t=ˈt i=aɪ g=ɡ er=ə */
  sounds: string;
  /** Doubts that a person should look at. */
  doubts: Fault[];
}

interface Knowledge {
  pairs: LetterPairs;
  /** Words that lessons teach, as they write them: phrases say them alike. */
  taught: ReadonlyMap<string, string>;
  isWord: (text: string) => boolean;
}

/** Spelling parts and sounds of a word or phrase. */
export async function propose(text: string, knowledge: Knowledge, isNoun: boolean): Promise<Proposal> {
  const whole = handSet.get(text);
  if (whole) return readHandSet(whole);
  const words = text.split(/[ -]/);
  const each = await Promise.all(words.map((word, i) => proposeWord(word, knowledge, words[i - 1])));
  const isName = writtenName(words.at(-1) ?? '', words.at(-2));
  const last = words.findLastIndex((word) => !light.test(word));
  const loud = isNoun && !isName ? 0 : Math.max(last, 0);
  const sounds = each.map(({ sounds }, i) => {
    if (words.length < 2) return sounds;
    return i === loud ? stress(sounds) : sounds.replaceAll('ˈ', '');
  });
  const joints = (text.match(/[ -]/g) ?? []).map((sign) => (sign === '-' ? ' -= ' : ' '));
  // A hyphen shows a cut by itself: hard-work·ing.
  const parts = each.map(({ parts }) => parts.join('·')).join('-');
  return {
    // A phrase is not cut: compose mode takes its words.
    parts: text.includes(' ') ? [text] : parts.split('·'),
    sounds: sounds.map((sound, i) => sound + (joints[i] ?? '')).join(''),
    doubts: each.flatMap(({ doubts }) => doubts),
  };
}

/**
 * Phrases and Chinese names stress their last word, as in "wake UP" and "Li MING", but not these, as in "WAIT for"; nouns
 * the first: "BUS stop".
 */
const light = /^(of|to|with|for|from|at|as|by|than|a|the)$/;

/** Marks the first sound, unless another sound is marked. */
const stress = (sounds: string) => (sounds.includes('ˈ') ? sounds : sounds.replace(/=(?=\S)/, '=ˈ'));

const readHandSet = (line: string) => {
  const [head, sounds] = line.split(' | ');
  return { parts: head.split('·'), sounds, doubts: [] };
};

async function proposeWord(
  word: string,
  { pairs, taught, isWord }: Knowledge,
  wordBefore?: string,
): Promise<Proposal> {
  const known = taught.get(word) ?? handSet.get(word) ?? writtenName(word, wordBefore);
  if (known) return readHandSet(known);
  const heard = await hear(word);
  const aligned = align(word, heard.uk, pairs);
  if (!aligned) return shortForm(word, heard);
  const isJoint = (at: number) => isWord(word.slice(0, at)) && word.length - at > 3 && isWord(word.slice(at));
  const pieces = addAmerican(aligned, heard.us).map((piece) => {
    const { letters, at, uk } = piece;
    const say = (sound: string) => ({ ...piece, uk: sound, us: sound });
    // Words within a word keep their own ends: jelly-fish, rain-coat.
    if (uk === 'ɪ' && (/^(ie|ey)$/.test(letters) || (letters === 'y' && isJoint(at + 1)))) return say('i');
    return uk === 'ŋ' && letters === 'n' && isJoint(at + 1) ? say('n') : piece;
  });
  const parts = spellingParts(word, pieces, isWord);
  const stressed = stressedPiece(pieces, parts);
  return {
    parts,
    sounds: pieces.map((piece) => write(piece, piece === stressed)).join(' '),
    doubts: [...faultsIn([spellingDoubt(word, taught.keys())]), ...doubtsOf(word, pieces, parts, pairs)],
  };
}

const join = (phones: Phone[]) => phones.map(({ symbol }) => symbol).join('');
/** Names of letters are linked: M·R·I. */
const unlinked = (phones: Phone[]) => join(phones).replaceAll('r', '');

/** Letters that don't make what is heard are told by their names, as those of U·F·O, or stand for a whole word: Dr. */
async function shortForm(word: string, heard: Heard): Promise<Proposal> {
  // Signs are silent, as in "e.g." and "'n'".
  const letters = word.match(/[^a-z]*[a-z][^a-z]*/gi) ?? [];
  const names = await Promise.all(
    letters.map((letter) => hear(letter.replace(/[^a-z]/gi, '').toUpperCase())),
  );
  const isSpelledOut = unlinked(names.flatMap(({ uk }) => uk)) === unlinked(heard.uk);
  const [parts, said] = isSpelledOut ? [letters, names] : [[word], [heard]];
  const sounds = said.map(({ uk, us }, i) =>
    write({ letters: parts[i], uk: join(uk), us: join(us) }, i === parts.length - 1),
  );
  const doubts = isSpelledOut ? [] : [soundDoubt(word, join(heard.uk))];
  return { parts, sounds: sounds.join(' '), doubts };
}

const write = (
  { letters, uk, us }: Pick<Piece, 'letters' | 'uk' | 'us'>,
  isStressed: boolean,
  isStressedInUs = false,
) => {
  const accent = isStressedInUs ? `/ˈ${us}` : us === american(letters, uk) ? '' : `/${us}`;
  return `${letters}=${isStressed ? 'ˈ' : ''}${uk}${accent}`;
};

/** A word with its parts and sounds, as its lesson writes it. */
export const written = ({ parts, sounds }: Word): string =>
  `${parts.join('·')} | ${sounds.map((sound) => write(sound, sound.stressed, sound.stressedInUs)).join(' ')}`;

/** The piece that begins the stressed syllable; words of one syllable have none. */
function stressedPiece(pieces: Piece[], parts: string[]): Piece | undefined {
  const vowels = pieces.filter(({ uk }) => isVowel(uk));
  if (vowels.length < 2) return undefined;
  const main = vowels.find(({ stress }) => stress.includes('ˈ')) ?? vowels[0];
  // thirTEEN
  const loud = parts[parts.length - 1].endsWith('teen') ? vowels[vowels.length - 1] : main;
  let start = 0;
  for (const part of parts) {
    if (loud.at < start + part.length) break;
    start += part.length;
  }
  // A doubled consonant belongs to both sides.
  return pieces.find(({ at, letters, uk }) => uk && at + letters.replace(/_.*/, '').length > start);
}

const soundDoubt = (letters: string, uk: string): Fault => [
  `“${letters}”在这里真的${uk ? `读 [${uk}]` : '不发音'}吗？`,
  `does "${letters}" really sound ${uk ? `[${uk}]` : 'not at all'} here?`,
];

function doubtsOf(word: string, pieces: Piece[], parts: string[], pairs: LetterPairs): Fault[] {
  const doubts: Fault[] = [];
  if (toAskAbout.has(word))
    doubts.push(['有两种读法，请选符合意思的那一种', 'is said in two ways: take the one of your meaning']);
  for (const { letters, uk, us, isGuess } of pieces) {
    if (isGuess) doubts.push(soundDoubt(letters, uk));
    if (!splitSymbols(uk) || !splitSymbols(us))
      doubts.push([`游戏里没有 [${uk}/${us}] 这个音标`, `[${uk}/${us}] is no symbol of the game`]);
  }
  const rival = pairs.rival(pieces);
  if (rival) doubts.push([`它真的和“${rival}”不押韵吗？`, `does it really not rhyme with "${rival}"?`]);
  // A silent vowel at the end of a part is usual, and that of an old "-ed": some·times, con·fused.
  const ends = parts.map((_, i) => parts.slice(0, i + 1).join('').length);
  const swallowed = pieces.find(
    ({ letters, uk, at }) =>
      !uk && /^[aeiou]/.test(letters) && !ends.includes(at + letters.length) && word.slice(at) !== 'ed',
  );
  if (swallowed)
    doubts.push([
      `中间的“${swallowed.letters}”不发音，请看看音节分得对不对`,
      `"${swallowed.letters}" in its middle is silent: look at the parts`,
    ]);
  return doubts;
}
