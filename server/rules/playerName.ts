import {
  contacts,
  honest,
  insults,
  leaders,
  offices,
  officials,
  readAs,
  rudeLetters,
  rudeWords,
} from '../../content/texts/unfitNames';

/** Digits of every script, and as Chinese writes them. */
const NUMBERS = /[\p{N}零一二三四五六七八九幺壹贰叁肆伍陆柒捌玖]/gu;
/** What can't be seen, turns the text of others around, or is as long as a sentence. */
const HIDDEN = /[\p{C}\p{Zl}\p{Zp}\u115f\u1160\u2800\u3164\uffa0\ufdf0-\ufdfd]/u;
const READABLE = /[\p{L}\p{N}]/u;
/** Mail and web addresses, and what stands before the name of an account elsewhere. */
const ADDRESS = /[@＠]|:\/\/|\w\.[a-z]{2}|(?<![a-z])(?:dy|ks|xhs|wb)\s*[:：]/i;
/** "w x abc". */
const SPACED = /(?<![a-z])w[^\p{L}\p{N}]+x[^\p{L}\p{N}]+[a-z\d]{3}/u;
/** "三年二班", "五(3)班", "实验小学": but neither "小学霸" nor "我上小学啦". */
const SCHOOL = /[一二三四五六七八九十\d]班|[^上读爱小]小学(?![霸渣生弟妹姐长员徒问者童士习神堂子])/;

const SIGNS = /[^\p{L}\p{N}]+/gu;
/** Between letters that stand alone, as in "s. b". */
const GAPS = /(?<=(?<![a-z])[a-z])[^\p{L}\p{N}]+(?=[a-z](?![a-z]))/gu;
/** Digits that are read as letters. */
const LOOKALIKES: Record<string, string> = { 0: 'o', 1: 'i', 3: 'e', $: 's' };

/** No letter goes on before or after the letters of these. */
const alone = (words: string[]) => `(?<![a-z](?=[a-z]))(?:${words.join('|')})(?!(?<=[a-z])[a-z])`;
/** A letter may be written several times. */
const stretched = (words: string[]) => words.map((word) => word.replace(/./g, '$&+'));

const HONEST = new RegExp(honest.join('|'), 'g');
const INSULT = new RegExp(alone([...insults, ...leaders]));
const CONTACT = new RegExp(contacts.join('|'));
const OFFICIAL = new RegExp(`${officials.join('|')}|^(?:${offices.join('|')})\\d*$`);
const RUDE = new RegExp([...stretched(rudeLetters), alone(stretched(rudeWords))].join('|'));

/** The text alone, without what is honest. */
const textOf = (name: string) => name.replace(SIGNS, '').replace(HONEST, ' ');

const lettersOf = (name: string) => name.replace(/[013$]/g, (sign) => LOOKALIKES[sign]);

function isRude(name: string) {
  const words = name.replace(GAPS, '');
  return RUDE.test(words) || RUDE.test(lettersOf(words)) || INSULT.test(textOf(name));
}

/** Tells what is wrong with a name. Children read it, and it must be no way to reach the player elsewhere. */
export function playerNameFault(name: string) {
  if (!name.trim() || name.length > 12) return '名称需要1-12个字';
  if (HIDDEN.test(name)) return '名称里有不能显示的字符';
  if (!READABLE.test(name)) return '名称里至少要有一个文字或数字';
  const plain = name
    .normalize('NFKC')
    .toLowerCase()
    .replace(/./gu, (sign) => readAs[sign] ?? sign);
  const isContact = ADDRESS.test(name) || SPACED.test(plain) || CONTACT.test(textOf(plain));
  if (isContact || (name.match(NUMBERS) ?? []).length > 4) return '为了安全，名称里不能有电话、账号或网址哦~';
  if (SCHOOL.test(textOf(plain))) return '为了安全，名称里不要写学校和班级哦~';
  if (OFFICIAL.test(textOf(plain)) || OFFICIAL.test(textOf(lettersOf(plain))))
    return '这个名称会让别人以为你是工作人员，换一个吧~';
  if (isRude(plain)) return '这个名称会让别人不舒服，换一个吧~';
}
