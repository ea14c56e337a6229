import { asSounds } from '../sounds/phonemes';
import type { Voice } from '../sounds/speaker';
import { american } from './phonetics';

const listed = (names: string) => new Set(names.trim().split(/\s+/));

/** Names whose letters could also be English: of places and children, and of families. */
const names = listed(`
  Anhui Beijing Chengdu Dali Dalian Emei Fujian Gansu Guilin Haikou Hainan Hefei Henan Hunan Jilin Jinan Kunming Nanjing
  Nanning Ningbo Ningxia Sanya Shandong Shanxi Taiwan Taiyuan Wuhan Wuxi Yantai Yunnan Daming Mulan
`);
const families = listed(`
  Bai Cai Cao Chen Cheng Cui Dai Deng Du Duan Feng Fu Gao Gu Guo Han Hou Hu Jia Kang Lei Li Lin Liu Lu Luo Mao Meng Peng
  Qiu Ren Shao Shen Shi Su Tang Tao Tian Wang Wei Wu Yan Yang Yao Ye Yu Yuan Zeng Zou
`);
/** Only the first syllable, and one after an apostrophe, begins with a vowel. */
const SYLLABLE =
  /([zcs]h|[b-df-hj-np-tw-z]|(?<![a-z]))([iu](?=[aeiou]))?([ae]i|ao|ou|[aeiou])((?:ng|(?<!o)n)(?![aeiou]))?('(?=[aeo]))?/gi;
const PINYIN = new RegExp(`^(?:${SYLLABLE.source})+$`, 'i');

/** Syllables that English words don't have, as in Zhejiang, Qingdao, Xu, Yifan and Lingling. */
const TELLING = new RegExp(
  [
    "^(?:x[iu]|qi|yi|tian)|'|[iu]ang|[^c]iao|bei$| (?:hai|shan)$|^(\\w+(?:ng?|ai|ei|ao)) \\1$",
    '\\b(?:zh|qu\\b|ji[ae]\\b|[jql]iu|qing|wei|yue|[tynz]ong|(?:[hk]|[cs]h)u(?:an|i|o)|hua\\b|guo)',
    '\\b(?:(?:[bdgstyz]|[cs]h)ao\\b|(?:[dfghlnpstyz]|sh)eng|(?:[fzcy]|[cs]h)ang)',
  ].join('|'),
);

/** How English says what it writes in another way. */
const SOUNDS: Record<string, string> = {
  ...{ c: 'ts', ch: 'tʃ', g: 'ɡ', j: 'dʒ', q: 'tʃ', sh: 'ʃ', x: 'ʃ', y: 'j', zh: 'dʒ', ng: 'ŋ', "'": '' },
  ...{ a: 'ɑː', ai: 'aɪ', ao: 'aʊ', e: 'ə', ei: 'eɪ', i: 'iː', o: 'əʊ', ou: 'əʊ', u: 'uː' },
};
const BEFORE_N: Record<string, string> = { a: 'æ', e: 'e', i: 'ɪ', o: 'ɒ', u: 'ʊ' };

type Said = [letters: string, sound: string];

function vowelSound(before: string, vowel: string, end: string) {
  // Jie, Xue, Gui
  if (/([iuy]e|ui)$/.test(before + vowel) && !end) return 'eɪ';
  // Wang, Sichuan
  if (/[uw]a$/.test(before + vowel)) return 'ɑː';
  return end ? BEFORE_N[vowel] : SOUNDS[vowel];
}

/** The syllables of a name, each as its letters with their sounds. */
const syllablesOf = (name: string): Said[][] =>
  [...name.matchAll(SYLLABLE)].map(([, first = '', glide = '', vowel, end = '', mark = '']) => {
    const before = (first + glide).toLowerCase();
    const said: Said[] = [
      [first, SOUNDS[first.toLowerCase()] ?? first.toLowerCase()],
      [glide, /[jqx]i/.test(before) ? '' : glide === 'i' ? 'j' : 'w'],
      [vowel, vowelSound(before, vowel.toLowerCase(), end)],
      [end, SOUNDS[end] ?? end],
      [mark, ''],
    ];
    return said.filter(([letters]) => letters);
  });

/** Whether a word is a Chinese name; behind that of a family most are. */
const isChinese = (word: string, wordBefore = '') =>
  /^[A-Z]/.test(word) &&
  PINYIN.test(word) &&
  (names.has(word) ||
    families.has(word) ||
    families.has(wordBefore) ||
    TELLING.test(word.toLowerCase().replace(SYLLABLE, '$& ').trim()));

/** A Chinese name as lessons write it, with the stress on its end: Da·lian | D=d a=ɑː l=ˈl i=j a=æ n=n */
export function writtenName(word: string, wordBefore?: string) {
  if (!isChinese(word, wordBefore)) return;
  const syllables = syllablesOf(word);
  const sounds = syllables.map((syllable, i) =>
    syllable.map(([letters, sound], at) => {
      const isLoud = !at && i && i === syllables.length - 1;
      return `${letters}=${isLoud ? 'ˈ' : ''}${sound}`;
    }),
  );
  const parts = syllables.map((syllable) => syllable.map(([letters]) => letters).join(''));
  return `${parts.join('·')} | ${sounds.flat().join(' ')}`;
}

/** A text with the sounds of its Chinese names, which the synthesiser reads as English words. */
export const withChineseNames = (text: string, voice: Voice) =>
  text.replace(/\b([A-Z][a-z]+(?:'[aeo][a-z]*)?)('s)?\b/g, (found, name: string, s: string, at: number) => {
    if (!isChinese(name, /(\w+) $/.exec(text.slice(0, at))?.[1])) return found;
    const syllables = syllablesOf(name).map((syllable) =>
      syllable.map(([letters, sound]) => (voice === 'en-us' ? american(letters, sound) : sound)).join(''),
    );
    return asSounds(`${syllables.slice(0, -1).join('')}ˈ${syllables.at(-1)}${s ? 'z' : ''}`);
  });
