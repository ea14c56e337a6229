import { isDrawn } from '../art/things';
import { undrawn } from '../art/undrawn';
import { type Fault, type Found, faultsIn, placeOf, type Slip } from '../slips';
import { isAdded } from './lessonFiles';
import { splitSymbols } from './phonetics';
import type { Entry } from './read';
import { linesOf, partsOfSpeech, type Sense, type Sentence, sensesOf, type Word } from './Word';

const formNames = ['复数', '单数', '过去式', '过去分词', '现在分词', '比较级', '最高级'];
const PART = '[A-Za-z]+（[^（）+]+）';
/** A word that only changes its class tells so: centre（中心）变成形容词. */
const ROOT = new RegExp(`^${PART}(\\+ ${PART})*(变成.+)?$`);
const longestSentence = 60;

/** Words of lessons that somebody added give way to their like, and then those with a capital that an editor put there. */
const givesWay = ({ file, name }: Entry) => 2 * Number(isAdded(file)) + Number(/^[A-Z]/.test(name));

/** The level in which players find a word. */
export type LevelOf = (word: string) => string | undefined;

/** Leaves out every word that would break a screen, and tells why. Whoever adds words is told of levels, not of files. */
export function leaveOut(entries: Entry[], levelOf?: LevelOf): Slip[] {
  const byText = new Map<string, Entry>();
  // Some words are spelled from their meaning alone, so the whole text is of one word: 开始 begin, 开始；出发 start.
  const byMeaning = new Map<string, Entry>();
  const inTurn = [...entries].sort((a, b) => givesWay(a) - givesWay(b));
  return inTurn.flatMap((entry) => {
    const { name, word } = entry;
    const alike = word && byMeaning.get(word.cn);
    const same = byText.get(name) ?? (alike?.name.toLowerCase() === name.toLowerCase() ? alike : undefined);
    const placeIn = (other: Entry) =>
      (isAdded(entry.file) && !isAdded(other.file) && levelOf?.(other.name)) || placeOf(other);
    const faults = faultsIn(
      same
        ? [
            [
              `已经有这个单词了（${placeIn(same)}），请删掉这一个`,
              `stands in ${placeIn(same)} already, take this one away`,
            ],
          ]
        : [
            ...(word ? faultsOf(word) : []),
            alike && [
              `和 ${placeIn(alike)} 的“${alike.name}”意思一样，孩子会分不清。请把意思写得不一样，例如在括号里加上说明`,
              `means the same as "${alike.name}" in ${placeIn(alike)}, say in one of them what it means besides`,
            ],
          ],
    );
    if (faults.length) entry.word = undefined;
    else if (word) {
      byText.set(name, entry);
      byMeaning.set(word.cn, entry);
    }
    return faults.map((fault) => slipIn(entry, fault));
  });
}

export const slipIn = ({ file, line, name }: Entry, fault: Fault): Slip => ({ file, line, name, fault });

function faultsOf(word: Word): Fault[] {
  const { more, say } = word;
  const named = [word.word, ...(more.like ?? []), ...(more.opposite ?? [])];
  return faultsIn([
    ...sensesOf(word).map(senseFault),
    !say.length && [
      '没有例句。请在下一行写：两个空格，英文句子，“ / ”，中文意思',
      'has no sentence, write one below it: two blanks, the English, " / ", the Chinese',
    ],
    soundFault(word),
    chunkFault(word),
    ...linesOf(word).map(lineFault),
    ...say.map((each) => markFault(word.word, each)),
    ...(more.phrases ?? []).map(
      ({ en }): Found => !en.includes(word.word) && [`词组“${en}”里没有这个单词`, `"${en}" lacks the word`],
    ),
    ...Object.entries(more.forms ?? {}).map(formFault),
    !!more.root &&
      !ROOT.test(more.root) && [
        `构词“${more.root}”要写成 foot（脚）+ ball（球）这样`,
        `root "${more.root}" isn't written like foot（脚）+ ball（球）`,
      ],
    new Set(named).size < named.length && [
      '近义词和反义词里写了它自己，或者有一个词写了两次',
      'names itself or another word twice as synonym or opposite',
    ],
    pictureFault(word),
  ]);
}

function senseFault({ pos, cn }: Sense): Found {
  if (!partsOfSpeech.includes(pos))
    return [
      `意思前面要写词性和一个空格，例如“n. 老虎”。“${pos}”不是词性，可以写：${partsOfSpeech.join(' ')}`,
      `"${pos}" is no part of speech, write one and a blank before the meaning, as in "n. 老虎"`,
    ];
  if (!cn) return ['没有写中文意思', 'has no meaning'];
  // Joined lists fall apart at these signs, and the box of full meanings cuts at small letters.
  return (
    /[|=a-z]/.test(cn) && [
      `意思“${cn}”里不能有小写字母、竖线和等号`,
      `meaning "${cn}" holds a sign that cuts it`,
    ]
  );
}

function formFault([name, form]: [string, string]): Found {
  // Which meaning has the form may follow in brackets.
  const isForm = formNames.includes(name.replace(/（.+）$/, '')) && /^[A-Za-z][A-Za-z '/-]*$/.test(form);
  return (
    !isForm && [
      `词形“${name} ${form}”要写成“复数 mice”这样`,
      `form "${name} ${form}" isn't written like 复数 mice`,
    ]
  );
}

function soundFault({ sounds }: Word): Found {
  const strange = sounds.find(({ uk, us }) => !splitSymbols(uk) || !splitSymbols(us));
  return (
    strange && [
      `“${strange.letters}”的音标游戏里不教`,
      `"${strange.letters}" has a symbol that the game does not teach`,
    ]
  );
}

export function pictureFault({ word, picture }: Word): Found {
  return firstOf(
    picture.map(([name]) => name),
    (name) => {
      if (!isDrawn(name))
        return undrawn(name, [
          '不要图的话，在这个单词那一行最后写“ | pic=card”',
          'write " | pic=card" at the end of its line to show none',
        ]);
      return (
        name.toLowerCase() === `"${word.toLowerCase()}"` && ['图里写着这个单词', 'is spelled by its picture']
      );
    },
  );
}

function chunkFault({ word, chunks }: Word): Found {
  // "I" and "a" cannot be cut.
  if (word.length === 1) return undefined;
  if (chunks.length < 2 || chunks.length > 4) return ['要分成 2 到 4 块', 'is not cut into 2 to 4 pieces'];
  if (chunks.some((chunk) => !chunk)) return ['有一块是空的', 'has an empty piece'];
  if (chunks.join('').replaceAll(' ', '') !== word.replaceAll(' ', ''))
    return ['各块拼起来不是这个单词', 'pieces do not spell it'];
  return undefined;
}

function lineFault({ en, cn }: Sentence): Found {
  if (!cn)
    return [
      `“${en}”没有中文意思，请在英文和中文之间写“ / ”`,
      `"${en}" has no translation, write " / " between the English and the Chinese`,
    ];
  const [, ...more] = cn.split(' / ');
  if (more.length)
    return [
      `“${en}”的中文意思后面多了“${more.join(' / ')}”，请删掉，或者在下一行写成另一个例句`,
      `"${more.join(' / ')}" follows the translation of "${en}", take it away, or write it below as another sentence`,
    ];
  if (en.length > longestSentence)
    return [
      `“${en}”太长了，最多 ${longestSentence} 个字符`,
      `"${en}" is too long, ${longestSentence} signs are the most`,
    ];
  // Voices say these signs and no others, and the text passes through markup.
  const [sign] = /[^ -~¥£°½¼¾×÷]|[&<]|\|\|/.exec(en) ?? [];
  return (
    !!sign && [
      `“${en}”里的“${sign}”读不出来，英文句子里请只用英文标点`,
      `"${en}" holds "${sign}", which its voice or its line cannot bear; write English signs only`,
    ]
  );
}

/** Screens paint the first place where the letters of the word stand: that must be the word, not a part of another. */
function markFault(word: string, { en }: Sentence): Found {
  const at = en.toLowerCase().indexOf(word.toLowerCase());
  return (
    at !== 0 &&
    en[at - 1] !== ' ' && [
      `例句“${en}”里没有这个单词，或者它先藏在别的单词里了`,
      `"${en}" does not say the word, or hides it before`,
    ]
  );
}

function firstOf<T>(list: T[], faultOf: (each: T) => Found): Found {
  for (const each of list) {
    const fault = faultOf(each);
    if (fault) return fault;
  }
  return undefined;
}
