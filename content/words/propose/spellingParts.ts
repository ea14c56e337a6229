/*
 * Cuts a written word into its spelling parts, guided by pieces that pair its letters with British
 * sounds. For two neighbouring vowel pieces there is at most one cut. A place where joints sees
 * smaller words, beginnings or endings meet wins if it lies between those vowels and splits no
 * piece; otherwise cutBetween decides by consonants, stress and vowel length. The pieces must come
 * in reading order, since neighbours in the list are taken as neighbours in the word.
 */
import { isVowel } from '../phonetics';
import type { Piece } from './align';

/** Words that only look as if they were made of the shorter word in them. */
const notDerived = new Set(
  (
    'corner number party army county hunger tender temper baby lady story pony body study ready daisy duty navy under ' +
    'ever never over offer former shoulder quarter barber laser meter liter clover master butter inner worthy factory ' +
    'victory deny treaty listen fasten often warden officer assist exist resist consist evening lightning early only ' +
    'family center darling gently ugly silly jelly hello color paper power proper super copy city pity busy'
  ).split(' '),
);
/**
 * The search runs from the left, so the longest ending wins whatever its place in the list:
 * "friendly" gives "ly", not "y". The lookbehind keeps "nothing" from losing its "ing".
 */
const endings = /(er|(?<!th)ing|ed|en|y|ish|ist|ly|ful|less|ness|ment|ship|hood|ward|man|able)$/;
const beginnings = /^(un|dis|mis|re|over|under|out|up|trans)/;
/** Second halves of compounds that begin with a vowel. Others are chance: "just-ice". */
const open = /^(up|out|in|off|over|apple|ache|one|eye|end|ever|about)$/;

/** Consonants that begin a syllable together. */
const beginsTogether = /^([pbtdkcgf]r|[pbkcgf]l|tw|qu|[st]hr|s[pctk][rl]?|s[lmnwu]|gu|squ|chr|ph[rl])$/;
/** Vowels that are clear also without a stress; all others are short in a weak syllable. */
const clearVowel = /^[ʌɒeæ]$/;
const shortVowel = /^[ʌɒɪʊeæ]$/;

/** Where the shorter words in a word meet, and where its endings begin: foot-ball, teach-er, friend-ly. */
function joints(word: string, isWord: (text: string) => boolean): number[] {
  if (notDerived.has(word)) return [];
  const found: number[] = [];
  const isBase = (text: string) => text.length > 2 && isWord(text);
  const isMadeOfTwo = (text: string) =>
    [...text].some(
      (_, at) => at > 2 && text.length - at > 2 && isWord(text.slice(0, at)) && isWord(text.slice(at)),
    );
  const [ending] = endings.exec(word) ?? [];
  // Without an ending this is slice(0, -0), an empty string, so the condition below has to test
  // the ending first.
  const base = word.slice(0, -(ending?.length ?? 0));
  // The base may have lost an e ("making" has "mak", and "make" is looked up) or doubled a letter
  // ("runn"), so some endings count without a known base.
  if (
    ending &&
    (isBase(base) ||
      (/^(er|ed|ing|able)$/.test(ending) && isBase(`${base}e`)) ||
      (ending === 'ing' && /..([^l]|[aeiou]l)$/.test(base)) ||
      (ending === 'ly' && /(e|ous|ing|ed|ent|ant)$/.test(base)) ||
      (ending === 'ed' && /[td]$/.test(base)) ||
      (ending === 'man' && base.length > 2) ||
      (ending === 'ist' && base.endsWith('al')) ||
      isMadeOfTwo(base))
  )
    found.push(base.length);
  const [beginning] = beginnings.exec(word) ?? [];
  if (
    beginning &&
    (isBase(word.slice(beginning.length)) ||
      isBase(word.slice(beginning.length).replace(endings, '')) ||
      /^(dis[aeiou]|trans)/.test(word))
  )
    found.push(beginning.length);
  for (let at = 2; word.length > 5 && at <= word.length - 2; at++) {
    const [first, second] = [word.slice(0, at), word.slice(at)];
    const isCompound = first.length > 2 && second.length > 2 && word.length > 6 && /^[^aeiou]/.test(second);
    if (
      (isCompound || open.test(second)) &&
      isWord(first) &&
      (isWord(second) || isWord(second.replace(endings, '')))
    )
      found.push(at);
  }
  // These are neither sorted nor free of duplicates. The caller takes the first that fits, so an
  // ending goes before a beginning, and both before a compound.
  return found;
}

/**
 * A split vowel ends before its underscore: "a_e" at 1 ends at 2, and its e counts among the
 * letters that follow.
 */
const endOf = ({ at, letters }: Piece) => at + letters.replace(/_.*/, '').length;
const isTwin = (letters: string) => /^(.)\1/.test(letters) || letters === 'cqu';

/** Cuts a word where dictionaries do: ti·ger, hap·py, com·pu·ter. */
export function spellingParts(word: string, pieces: Piece[], isWord: (text: string) => boolean): string[] {
  const text = word.toLowerCase();
  const meetings = joints(text, isWord);
  const vowels = pieces.filter(({ uk }) => isVowel(uk));
  // The slice drops the first vowel, so vowels[i] is the one before next. An empty array leaves
  // the pair uncut.
  const cuts = vowels.slice(1).flatMap((next, i) => {
    const before = vowels[i];
    // "fire", "hour" and "rhythm" are heard as two syllables, but written as one.
    if (/^(re|r)$/.test(next.letters) && endOf(before) === next.at) return [];
    if (next.uk.endsWith('əm') && next.letters.length > 1) return [];
    const between = pieces.filter(({ at }) => at >= endOf(before) && at < next.at);
    const meeting = meetings.find(
      (at) =>
        at >= endOf(before) &&
        at <= next.at &&
        between.every((piece) => piece.at >= at || endOf(piece) <= at) &&
        // run·ning, but sell·er and egg·plant
        !(isTwin(text.slice(at - 2, at)) && /^[^lsf][aeiouy]/.test(text.slice(at - 1))),
    );
    return [meeting ?? cutBetween(text, before, between, next)];
  });
  // The last part has no cut behind it, and slicing to undefined runs to the end: cuts [2] make
  // "ti" and "ger". With no cuts the whole word is returned.
  return [0, ...cuts].map((from, i) => word.slice(from, cuts[i]));
}

function cutBetween(text: string, before: Piece, between: Piece[], next: Piece): number {
  const from = endOf(before);
  const letters = text.slice(from, next.at);
  if (!letters) return next.at;
  // note·book, busi·ness; but sev·eral
  const silent = /[aeiou]+(?=[^aeiourl])/.exec(letters);
  // In "notebook" the letters after the o are "teb" from 2 on; the e at index 1 gives 2 + 1 + 1 =
  // 4, behind "note". Before r or l such a vowel isn't taken as the end of a part.
  if (silent) return from + silent.index + silent[0].length;
  // pine·apple
  if (letters.endsWith('e') && !between.some(({ uk, letters }) => uk && letters.endsWith('e')))
    return next.at;
  // The consonant before "le" goes with it: ta·ble, lit·tle. "ck" is one sound and stays whole:
  // pick·le.
  if (next.letters === 'le') return letters.endsWith('ck') ? next.at : next.at - 1;
  const consonants = between.filter(({ uk }) => uk);
  const [first] = consonants;
  if (!first) return next.at;
  const last = consonants[consonants.length - 1];
  // lis·ten, cup·board
  // class·room, Christ·mas
  if (/^(ss|ll|st)$/.test(first.letters) && consonants.length > 1 && last.uk !== 'j') return endOf(first);
  if (isTwin(first.letters) || /^(st|pb|sc)$/.test(first.letters)) return first.at + 1;
  if (first.letters === 'x') return endOf(first);
  // spe·cial, mea·sure, re·li·gion
  const hush = /^(ti|s?ci|s?si|ce|s|c)$/.test(last.letters) && /^[ʃʒ]$/.test(last.uk);
  const isHushed = hush || (/^i./.test(next.letters) && /^d?[ʃʒ]$/.test(last.uk) && last.letters !== 'sh');
  // A short vowel holds the consonant after it, nev·er, while a long one lets it go, ti·ger.
  // Without stress only the clear vowels hold it.
  const keeps = (before.stress ? shortVowel : clearVowel).test(before.uk);
  const afterFirst = endOf(first);
  // A silent vowel right behind the first consonant parts it from the rest, so "several" is cut as
  // if v stood alone.
  if (consonants.length === 1 || /[aeo]/.test(text[afterFirst])) {
    if (isHushed) return first.letters === 'ssi' ? first.at + 1 : first.at;
    if (/^(ng|n?ck|tch|dg)$/.test(letters) || (before.uk === 'eə' && letters === 'r')) return next.at;
    // dic·tion·ar·y, per·son·al
    if (letters === 'n' && (/io$/.test(text.slice(0, from)) || text.slice(from - 1) === 'onal'))
      return next.at;
    // dan·ger·ous, li·brar·y
    if (letters === 'r' && (/e$/.test(before.letters) || text.endsWith('ary')) && before.uk === 'ə')
      return next.at;
    return keeps ? afterFirst : first.at;
  }
  const isPrefix = !before.stress && /^[ea]$/.test(before.letters) && from > 1 && from <= 3;
  // Takes the earliest consonant from which all that follow can begin a syllable: in "children"
  // the l stays with the short vowel, and "dr" fits, so chil·dren.
  const cut = consonants.find(({ letters }, i) => {
    const cluster = consonants
      .slice(i)
      .map((each) => each.letters)
      .join('')
      .toLowerCase();
    // An s before p, c, t or k stays with the vowel before it, hos·pital, except behind a weak
    // prefix: re·spect.
    if (!i && /^s[pctk]/.test(cluster) && !before.letters.endsWith('r'))
      return isPrefix && beginsTogether.test(cluster);
    if ((!i && keeps) || /^(ng|ck|x)$/.test(letters)) return false;
    return i === consonants.length - 1 || beginsTogether.test(cluster);
  });
  // Nothing is found when even the last consonant is one that can't begin a syllable, such as
  // "ng"; the cut then falls before it all the same.
  return (cut ?? last).at;
}
