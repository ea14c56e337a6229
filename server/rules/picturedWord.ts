import type { Task } from '../../content/grammar/read';
import { type Group, type Word, words } from '../../content/words';

/** What can be seen and pointed at, then what somebody does, and how something is. */
const THINGS: Group[] = [
  'animals',
  'food',
  'body',
  'home',
  'school',
  'play',
  'travel',
  'weather',
  'people',
  'nature',
];
const HOW: Group[] = ['colours and numbers', 'qualities', 'time'];
const DOINGS: Group[] = ['doing', 'feelings', 'work'];

const byForm = new Map(
  words.flatMap((word) =>
    [word.word, ...Object.values(word.more.forms ?? {})].map((form) => [form.toLowerCase(), word] as const),
  ),
);

const wordAt = (form: string) => byForm.get(form) ?? byForm.get(form.replace(/s$/, ''));

/** The word whose picture goes with a sentence: what it tells about. The fewer things its picture has, the plainer. */
export function picturedWord({ kind, text, answers }: Task) {
  const asked = kind !== 'translate' && text.includes('__') ? text : '';
  const sentence = [asked, ...answers.map(([first]) => first)].join(' ');
  const shown = (sentence.toLowerCase().match(/[a-z]+/g) ?? [])
    .map(wordAt)
    .filter((word): word is Word => !!word?.picture.length);
  const plainest = (groups: Group[]) =>
    shown
      .filter(({ group }) => groups.includes(group))
      .sort((a, b) => a.picture.length - b.picture.length)[0];
  return (plainest(THINGS) ?? plainest(DOINGS) ?? plainest(HOW))?.word;
}
