import { asSounds } from '../sounds/phonemes';
import type { Voice } from '../sounds/speaker';
import { american } from './phonetics';

const listed = (names: string) => new Set(names.trim().split(/\s+/));

/** Syllables that English words don't have, as in Zhejiang, Qingdao, Yifan, baozi and jiaozi. */
const telling = listed(`
  bao biao cang ceng chang chao cheng chong chou chuai chuan chuang chui chun chuo cuan cuo dao deng diao duan dui
  fei feng gao geng guai guang guo hao heng hua huai huan huang hui huo jia jian jiang jiao jie jiong jiu jue kang
  keng kou kua kuai kuan kuang kui kun leng liang liao liu luan luo mao mei meng nang neng niang niao niu nong nuo
  pao peng piao qia qian qiang qiao qie qin qing qiong qiu qun reng ruan ruo sao shai shan shang shao sheng shua
  shuai shuan shuang shui shuo suan suo tao teng tiao tuan tuo wei weng wu xia xian xiang xiao xin xiong xiu xuan
  xue xun yang yao yi yong yun zang zao zei zeng zha zhai zhan zhang zhao zhe zhen zheng zhi zhong zhou zhu zhua
  zhuai zhuan zhuang zhui zhun zhuo zong zou zuan zui zun zuo
`);
/** What has none of these: places, children and things. */
const names = listed(`
  anhui beijing chengdu dali dalian daming datong dongguan emei fujian gansu guilin haikou hainan hanfu hebei
  hefei henan hubei hunan hutong jilin jinan mantou mulan nanjing nanning nantong ningbo ningxia qigong sanya
  shanxi siheyuan taiji taiyuan tangyuan tianjin xining yantai yuan
`);
/** Of families. Only with a capital these are no English words. */
const families = listed(`
  Bai Cai Cao Chen Cui Dai Dong Du Fang Fu Gu Guan Han Hou Hu Jin Lei Li Lin Lu Ma Qi Qu Quan Ren Shen Shi Su Tang
  Tian Wang Xi Xie Xing Xu Yan Ye Yin Yu Yuan Yue Zou
`);
/** Only the first syllable, one after an apostrophe, and what follows "yu" begins with a vowel: Xi'an, yuan, Yue. */
const SYLLABLE =
  /([zcs]h|[b-df-hj-np-tw-z]|(?<![a-z])|(?<=yu)(?=[ae]))((?<!y)[iu](?=[aeiou]))?([ae]i|ao|ou|[aeiu]|(?<=[bfmpuw])o|o(?=ng))((?:ng|(?<!o)n)(?![aeiou]))?('(?=[aeo]))?/gi;
const PINYIN = new RegExp(`^(?:${SYLLABLE.source})+$`, 'i');

/** How English says what it writes in another way. */
const SOUNDS: Record<string, string> = {
  ...{ c: 'ts', ch: 'tʃ', g: 'ɡ', j: 'dʒ', q: 'tʃ', sh: 'ʃ', x: 'ʃ', y: 'j', zh: 'dʒ', ng: 'ŋ', "'": '' },
  ...{ a: 'ɑː', ai: 'aɪ', ao: 'aʊ', e: 'ə', ei: 'eɪ', i: 'iː', o: 'əʊ', ou: 'əʊ', u: 'uː' },
};
const BEFORE_N: Record<string, string> = { a: 'æ', e: 'e', i: 'ɪ', o: 'ɒ', u: 'ʊ' };

/** Two sounds are the British and the American one, as in lessons. */
type Said = [letters: string, sound: string];

function vowelSound(before: string, vowel: string, end: string) {
  // Jie, Xue, Gui
  if (/([iuy]e|ui)$/.test(before + vowel) && !end) return 'eɪ';
  // yuan
  if (before.endsWith('yu')) return 'æ/ɑː';
  // Wang, Sichuan
  if (/[uw]a$/.test(before + vowel)) return 'ɑː';
  return end ? BEFORE_N[vowel] : SOUNDS[vowel];
}

/** The syllables of a name, each as its letters with their sounds. */
const syllablesOf = (name: string): Said[][] =>
  [...name.matchAll(SYLLABLE)].map(
    ({ index, 1: first = '', 2: glide = '', 3: vowel, 4: end = '', 5: mark = '' }) => {
      const before = (name.slice(0, index) + first + glide).toLowerCase();
      const said: Said[] = [
        [first, SOUNDS[first.toLowerCase()] ?? first.toLowerCase()],
        [glide, /[jqx]i$/.test(before) ? '' : glide === 'i' ? 'j' : 'w'],
        [vowel, vowelSound(before, vowel.toLowerCase(), end)],
        [end, SOUNDS[end] ?? end],
        [mark, ''],
      ];
      return said.filter(([letters]) => letters);
    },
  );

/** Lingling and Beibei, but not Lulu and Mimi. */
const TWINS = /^([a-z]+(?:ng?|ai|ei|ao))\1$/i;

const isFamily = (word: string) =>
  /^[A-Z]/.test(word) && (families.has(word) || telling.has(word.toLowerCase()));

/** Whether a word is Chinese: by its syllables, or as a name. Behind that of a family most are. */
function isChinese(word: string, wordBefore = '') {
  const plain = word.toLowerCase();
  if (!PINYIN.test(plain)) return false;
  if (names.has(plain) || plain.match(SYLLABLE)?.some((each) => telling.has(each))) return true;
  return /^[A-Z]/.test(word) && (/'/.test(word) || TWINS.test(word) || [word, wordBefore].some(isFamily));
}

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

/** A text with the sounds of its Chinese words, which the synthesiser reads as English ones. */
export const withChineseNames = (text: string, voice: Voice) =>
  text.replace(/(?<=(?:\b(\w+) )?)\b([a-z]+(?:'[aeo][a-z]*)?)('s)?\b/gi, (found, before, name: string, s) => {
    if (!isChinese(name, before)) return found;
    const say = ([letters, sound]: Said) => {
      const [uk, us = american(letters, uk)] = sound.split('/');
      return voice === 'en-us' ? us : uk;
    };
    const syllables = syllablesOf(name).map((syllable) => syllable.map(say).join(''));
    const sounds = asSounds(`${syllables.slice(0, -1).join('')}ˈ${syllables.at(-1)}${s ? 'z' : ''}`);
    // Britons would say "Mr Mar is". Behind a pause, which nobody hears, they link nothing.
    return voice === 'en-gb-x-rp' ? sounds.replace(/(?<=A:|@)(?=]])/, '_') : sounds;
  });
