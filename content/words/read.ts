import { themeNames } from '../../src/core/tables/wordThemes';
import { likeNames } from '../art/likeNames';
import { plainSigns, readText } from '../readText';
import { faultIn, placeOf, type Slip, slipAt, Unfit } from '../slips';
import { american, isVowel } from './phonetics';
import { readScene } from './scene';
import { type Group, groups, partsOfSpeech, type Sense, type Sentence, type Sound, type Word } from './Word';

/** A word as it stands in its file, also while it can't be played. */
export interface Entry {
  file: string;
  line: number;
  name: string;
  word?: Word;
}

interface WrittenUnit {
  file: string;
  line: number;
  group: Group;
  entries: Entry[];
}

export interface Lesson {
  file: string;
  units: WrittenUnit[];
  /** What can't be read. */
  slips: Slip[];
}

/**
 * Reads lessons written for people:
 *
 *     # Small animals                               a note, for whoever reads the file
 *     == food                                       a unit begins: words of this group that belong together
 *     ti·ger | n. 老虎 | t=ˈt i=aɪ g=ɡ er=ə | pic=tiger-face
 *       I see a tiger. / 我看见一只老虎。             one or more sentences
 *       + scene: boy -4 -2 25, ball 8 8 9            a picture put together; scene.ts explains the signs
 *       + also: adj. ...                              a further meaning, never offered as a wrong answer
 *       + aid: ...                                   anything of Extras
 *
 * Without "pic=" the word itself names its picture; a word that no picture says has "pic=card", and is shown without
 * one. `npx tsx content/art/find.ts WORD` finds drawings. The signs may also be those of a Chinese keyboard. A row of a
 * table has the sentence behind the meaning: cat | n. | 猫 | A cat! | 一只猫！
 *
 * Sounds are letters=symbol in reading order; "a_e" is a split vowel, nothing after "=" is silent, and
 * "a=ɑː/æ" gives an American sound that doesn't follow from the British one, "f=f/ˈf" moves the American stress
 * there. `complete.ts` proposes them.
 *
 * What players have passed is kept by its words, so units may change and move. A word that is spelled anew is another one,
 * unless it has its line in `server/rules/spelledAnew.ts`.
 */
export function readLesson(file: string, text = readText(file)): Lesson {
  const lesson: Lesson = { file, units: [], slips: [] };
  let entry: Entry | undefined;
  let details = newDetails();
  for (const [i, written] of linesIn(text).entries()) {
    const line = written.trimEnd();
    if (/^\s*(#|$)/.test(line)) continue;
    const place = { file, line: i + 1 };
    try {
      if (/^\s*=/.test(line) || groupNamed(line)) {
        const name = line.replace(/^[=\s]+/, '');
        const group = groupNamed(name);
        lesson.units.push({ ...place, group: group ?? groupLike(name), entries: [] });
        entry = undefined;
        details = newDetails();
        if (!group)
          throw new Unfit(
            `没有这个分组，只能写：${groups.map((group) => `${group}（${themeNames[group]}）`).join('、')}`,
            `there is no such group, write one of these: ${groups.join(', ')}`,
          );
      } else if (line.includes('|')) {
        const unit = lesson.units.at(-1);
        entry = { ...place, name: line.split('|')[0].trim().replaceAll('·', '') };
        unit?.entries.push(entry);
        details = newDetails();
        entry.word = readWord(line, file, unit?.group);
        details = newDetails(entry.word);
      } else if (/^\S/.test(line) && !SENTENCE.test(line)) {
        // It may be the sentence of the word before it, which isn't played without.
        if (entry && !entry.word?.say.length) entry.word = undefined;
        entry = undefined;
        details = newDetails();
        throw new Unfit(
          '单词要写成“cat | n. 猫”这样，例句前面要空两格',
          'write a word as in "cat | n. 猫", and begin a sentence with two blanks',
        );
      } else readDetail(line, details);
    } catch (error) {
      if (entry) entry.word = undefined;
      lesson.slips.push(slipAt({ ...place, text: entry?.name ?? line.trim() }, faultIn(error)));
    }
  }
  if (!lesson.units.some(({ entries }) => entries.length))
    lesson.slips.push({
      file,
      fault: [
        '没有单词。请先写一行标题，例如“== animals”，再在下面写单词',
        'has no words: write a heading as "== animals", and words below it',
      ],
    });
  return lesson;
}

/** Chats take the blanks before a sentence away: "A cat! / 一只猫！" */
const SENTENCE = /^[A-Z][^\t]*[.!?…]["'”’]*\s*[/\t]/;

/** What lists, tables and chats put before a line: "1. ", "(2)", "③", "• ", "- ", "| ", "🐱". */
const LIST_MARK =
  /^(\s*)(?:[-–—•·●▪◦*|]|\p{Extended_Pictographic}\ufe0f?|[(（]?\d+(?:[.)）、](?!\d)|(?=\t))|[①-⑳])\s*(?=\S)/u;
const CLASS = `(?:${partsOfSpeech.join('|').replaceAll('.', '\\.')})`;
/** How the meaning of a word begins: "n. 猫". */
const SENSE = `${CLASS}\\s*[一-鿿（]`;
/** Where the class of a word has a column of its own: "cat | n. | 猫". */
const CLASS_END = /(?<=[|\t]\s*(?:[a-z]+\.[\s&/,，、]*)+)\s*[|\t]\s*(?=[一-鿿（])/;
/** Where the English of a sentence has one: "A cat! | 一只猫！" One word at the beginning of a line is no sentence: "U.S. | 美国". */
const ENGLISH_END = /(?<=^(?:\s+|(?=\S+ [^\s|]))[A-Z][^|]*[.!?…]["'”’]*)\s*\|\s*(?=[一-鿿“（])/;
/** Classes as other dictionaries shorten them: "vt. & vi. 画". */
const OTHER_CLASS = /\b(vt|vi|a|ad)\.(?=\s*(?:[&/,，、]\s*[a-z]+\.\s*)*[一-鿿（])/g;
const CLASS_OF: Record<string, string> = { vt: 'v.', vi: 'v.', a: 'adj.', ad: 'adv.' };
/** A meaning of several classes, of which the first one counts: "paint v. & n. 画". */
const MORE_CLASSES = new RegExp(`(?<=\\b${CLASS})(?:\\s*[&/,，、]\\s*${CLASS})+(?=\\s*[一-鿿（])`);
/** How lists tell the sound of a word, before its meaning: "cat /kæt/ n. 猫", "cat 英 [kæt] 美 [kæt] n. 猫". */
const PHONETICS = new RegExp(`(?:[|英美\\s]*(?:/[^/|=]+/|\\[[^\\]|=]+\\])[,;，；\\s]*)+(?=\\||${SENSE})`);
/** The word of a list that has no bar behind it: "cat n. 猫". */
const BARE_WORD = new RegExp(`^(\\s*["'“‘]*[A-Za-z][^|]*?)\\s+(?=${SENSE})`);
const QUOTED_WORD = /^(\s*)["'“”‘’]+([^|]+?)["'“”‘’]+(?=\s*\|)/;

/** The lines of a lesson, in which words that were copied from a list stand as those that are written here. */
export const linesIn = (text: string): string[] =>
  plainSigns(text)
    .split('\n')
    .map((line) =>
      line
        .replace(LIST_MARK, '$1')
        .replace(CLASS_END, ' ')
        .replace(ENGLISH_END, ' / ')
        .replace(OTHER_CLASS, (_, name) => CLASS_OF[name])
        .replace(MORE_CLASSES, '')
        .replace(PHONETICS, ' ')
        .replace(BARE_WORD, '$1 | ')
        .replace(QUOTED_WORD, '$1$2'),
    );

/** What follows a word is read also where the word itself can't be: all that is wrong is named at once. */
const newDetails = (word: Pick<Word, 'say' | 'more' | 'picture'> = { say: [], more: {}, picture: [] }) => ({
  word,
  notes: new Set<string>(),
});
type Details = ReturnType<typeof newDetails>;

/** Editors begin lines with capitals, and the game calls the groups by Chinese names. */
const groupNamed = (name: string) =>
  groups.find((group) => group === name.toLowerCase() || themeNames[group] === name);

/** The group that somebody may have meant. */
const groupLike = (name: string) => (likeNames(name, groups, 1)[0] as Group) ?? 'world';

/** What stands between the bars, or in the columns of a spreadsheet. All that follows the meaning may be missing. */
export function fieldsIn(line: string) {
  const [head, sense = '', ...rest] = line.trim().split(/\s*[|\t]\s*/);
  const parts = head.split('·');
  const word = parts.join('');
  const sentence = rest.filter((field) => field && !field.includes('='));
  const signs = rest.filter((field) => field.includes('='));
  // No more than four letters make a sound, as in "eight": "picture=cat" is a misspelt option.
  const hasSounds = /^(?!(?:pic|cut)=)[^ =]{1,4}=/.test(signs[0] ?? '');
  const [sounding, ...options] = hasSounds ? signs : ['', ...signs];
  return {
    word,
    parts,
    sense,
    sounds: sounding ? readSounds(word, sounding) : [],
    sentence,
    options: options.join(' '),
  };
}

/** Only letters and a few signs can be typed on every keyboard of the game, and nobody says "ask sb. for sth.". */
export const strangeSign = (word: string): string | undefined =>
  (/[^A-Za-z '.?-]/.exec(word) ?? /^[^A-Za-z]|\b(?:sb|sth)\b\.?/.exec(word))?.[0];

/** Whether sounds cover every letter once. Those of a word that was spelled anew don't. */
export function isSounded(word: string, sounds: Sound[]): boolean {
  const covered = sounds.flatMap(({ at }) => at).sort((a, b) => a - b);
  const letters = [...word].flatMap((letter, at) => (letter === ' ' ? [] : [at]));
  const isFound = ({ letters, at }: Sound) => !!at.length && at.length === letters.replace('_', '').length;
  return covered.join() === letters.join() && sounds.every(isFound);
}

function readWord(line: string, file: string, group?: Group): Word {
  if (!group)
    throw new Unfit(
      '上面还没有标题，请先写一行，例如“== animals”',
      'stands above the first heading, write one before it, as in "== animals"',
    );
  const { word, parts, sense, sounds, sentence, options } = fieldsIn(line);
  const sign = strangeSign(word);
  if (sign)
    throw new Unfit(
      `里面有“${sign}”，孩子不会打它，请改掉`,
      `holds "${sign}", which nobody types, change that`,
    );
  if (!isSounded(word, sounds)) {
    const command = `npx tsx content/words/complete.ts "${placeOf({ file })}"`;
    throw new Unfit(
      `还没有配好发音，请运行 ${command}`,
      `has no sounds that fit its letters, run: ${command}`,
    );
  }
  const option = readOptions(options);
  return {
    word,
    ...readSense(sense),
    uk: transcribe(word, sounds, 'uk'),
    us: transcribe(word, sounds, 'us'),
    parts,
    sounds,
    chunks: option.cut?.split('·') ?? cutForCompose(word, parts, sounds),
    say: sentence.length ? [readSentence(sentence.join(' / '))] : [],
    picture: readPicture(option.pic ?? word.toLowerCase().replaceAll(' ', '-')),
    group,
    stage: 1,
    more: {},
  };
}

function readDetail(line: string, { word, notes }: Details) {
  const text = line.trim();
  if (text.startsWith('+')) readExtra(text.slice(1).trim(), word, notes);
  else word.say.push(readSentence(text));
}

const readPicture = (name: string) => (name === 'card' ? [] : readScene(name));

function readOptions(text: string): { pic?: string; cut?: string } {
  const options = text.split(' ').flatMap((each) => (each ? [halves(each, '=')] : []));
  const strange = options.find(([name]) => name !== 'pic' && name !== 'cut');
  if (strange)
    throw new Unfit(
      `没有“${strange[0]}”这个选项，只有 pic 和 cut`,
      `unknown option "${strange[0]}", there are pic and cut`,
    );
  return Object.fromEntries(options);
}

function readSounds(word: string, text: string): Sound[] {
  let next = 0;
  const owed: { letter: string; at: number[] }[] = [];
  const take = (letter: string): number[] => {
    while (word[next] === ' ') next++;
    return word[next] === letter ? [next++] : [];
  };
  return text.split(' ').map((token) => {
    const { letters, ...spoken } = readToken(token);
    const [now, later] = letters.split('_');
    const at = [...now].flatMap(take);
    // The second letter of a split vowel is due as soon as the word comes to it.
    while (owed.length && word[next] === owed[0].letter) owed.shift()?.at.push(next++);
    if (later) owed.push({ letter: later, at });
    return { letters, at, ...spoken };
  });
}

const tokens = new Map<string, Omit<Sound, 'at'>>();

/** "t=ˈt" stands in thousands of words and is read once. */
function readToken(token: string): Omit<Sound, 'at'> {
  const known = tokens.get(token);
  if (known) return known;
  const [letters, spoken = ''] = token.split('=');
  const [uk, us] = spoken.replaceAll('ˈ', '').split('/');
  const sound = {
    letters,
    uk,
    us: us ?? american(letters, uk),
    stressed: spoken.startsWith('ˈ'),
    stressedInUs: spoken.includes('/ˈ'),
  };
  tokens.set(token, sound);
  return sound;
}

function transcribe(word: string, sounds: Sound[], accent: 'uk' | 'us'): string {
  const moved = accent === 'us' && sounds.some(({ stressedInUs }) => stressedInUs);
  return (
    sounds
      .map((sound) => {
        const blank = word[sound.at[0] - 1] === ' ' ? ' ' : '';
        const stressed = moved ? sound.stressedInUs : sound.stressed;
        return blank + (stressed ? 'ˈ' : '') + sound[accent];
      })
      .join('')
      // The x of "explain" and "exam" belongs to both syllables.
      .replace(/^(ɪ[kɡ])([sz])ˈ/, '$1ˈ$2')
  );
}

/** The spelling parts of the word, cut after hyphens, or the letters before the first vowel and the rest: c·ake, but ea·t. */
function cutForCompose(word: string, parts: string[], sounds: Sound[]): string[] {
  if (word.includes(' ')) return joinShortest(word.split(' '), ' ');
  const pieces = parts.flatMap((part) => part.split(/(?<=-)/));
  if (pieces.length > 1) return joinShortest(pieces);
  if (word.length === 1) return [word];
  const vowel = sounds.find((sound) => isVowel(sound.uk))?.at ?? [];
  const cut = vowel[0] || endOfRun(vowel, word.length);
  return [word.slice(0, cut), word.slice(cut)];
}

/** Where the letters of a first vowel end that stand together; one that is the whole word is cut all the same: e·ye. */
function endOfRun(at: number[], length: number): number {
  const end = at.findIndex((place, i) => place !== i);
  const run = end < 0 ? at.length : end;
  return run > 0 && run < length ? run : 1;
}

/** Compose mode has room for four pieces: u·ni·ver·si·ty -> uni·ver·si·ty, on the left-hand side of -> on the·left-hand·side·of */
function joinShortest(parts: string[], between = ''): string[] {
  if (parts.length <= 4) return parts;
  const sizes = parts.slice(1).map((part, i) => part.length + parts[i].length);
  const at = sizes.indexOf(Math.min(...sizes));
  return joinShortest(parts.toSpliced(at, 2, parts[at] + between + parts[at + 1]), between);
}

function readSense(text: string): Sense {
  const [pos, cn] = halves(text.replace(/^([a-z]+\.)\s*/, '$1 '), ' ');
  return { pos, cn };
}

/** English and Chinese are parted by " / " or a tab. Where blanks are missing, a stroke joins letters in "his/her" alone. */
const PARTED = /^(.*?)(?:\s+\/\s+|\s*\t\s*)(.*)$/;
const BARELY_PARTED = /^(.*?)\s*(?!\b\/\b)\/\s*(.*)$/;

export function readSentence(text: string): Sentence {
  const [, en = text, cn = ''] = PARTED.exec(text) ?? BARELY_PARTED.exec(text) ?? [];
  return { en: en.replace(/[“”]/g, '"').replaceAll('…', '...').replace(/[–—]/g, '-'), cn };
}

function readExtra(text: string, word: Details['word'], notes: Set<string>): void {
  const { more } = word;
  const [, name, value] = /^(\w+)[:：]\s*(.+)$/.exec(text) ?? [];
  if (!name)
    throw new Unfit(
      `“+ ${text}”没有内容，要写成：+ aid: ...`,
      `"+ ${text}" says nothing, write a note like this: + aid: ...`,
    );
  if (notes.has(name) && name !== 'also' && name !== 'phrase')
    throw new Unfit(`“+ ${name}”写了两次`, `has two notes "${name}"`);
  notes.add(name);
  if (name === 'scene') word.picture = readScene(listIn(value).join(', '));
  else if (name === 'aid' || name === 'root') more[name] = value;
  else if (name === 'apart' || name === 'meaning') more[name] = readSentence(value);
  else if (name === 'also') more.also = [...(more.also ?? []), readSense(value)];
  else if (name === 'phrase') more.phrases = [...(more.phrases ?? []), readSentence(value)];
  else if (name === 'forms') more.forms = Object.fromEntries(listIn(value).map((form) => halves(form, ' ')));
  else if (name === 'like' || name === 'opposite') {
    const named = listIn(value).map((each) => each.split(/（(.+)）$/) as [string, string?]);
    more[name] = named.map(([other]) => other);
    more.told = new Map([
      ...(more.told ?? []),
      ...named.flatMap(([other, meaning]): [string, string][] => (meaning ? [[other, meaning]] : [])),
    ]);
  } else if (name === 'lookalike') more.lookalike = listIn(value);
  else throw new Unfit(`没有“+ ${name}”这种写法`, `unknown note "${name}"`);
}

/** What stands in brackets or quotes belongs together. */
const listIn = (value: string): string[] =>
  value.replace(/（.+?）|".+?"|，/g, (part) => (part === '，' ? ', ' : part)).split(/, +/);

function halves(text: string, mark: string): [string, string] {
  const at = text.indexOf(mark);
  return at < 0 ? [text, ''] : [text.slice(0, at), text.slice(at + mark.length)];
}
