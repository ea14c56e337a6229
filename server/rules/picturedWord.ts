import type { Task } from '../../content/grammar/read';
import { type Group, type Word, words } from '../../content/words';

/**
 * Whose picture is taken first: what can be seen and pointed at, then what somebody does, and how something is. With 0 it
 * would tell nothing of a sentence.
 */
const TURNS: Record<Group, 0 | 1 | 2 | 3> = {
  animals: 1,
  food: 1,
  body: 1,
  home: 1,
  school: 1,
  play: 1,
  travel: 1,
  weather: 1,
  people: 1,
  doing: 2,
  'colours and numbers': 3,
  feelings: 2,
  nature: 1,
  work: 2,
  world: 0,
  mind: 0,
  time: 3,
  qualities: 3,
  'little words': 0,
};

const byForm = new Map(
  words.flatMap((word) =>
    [word.word, ...Object.values(word.more.forms ?? {})].map((form) => [form.toLowerCase(), word] as const),
  ),
);

const wordAt = (form: string) => byForm.get(form) ?? byForm.get(form.replace(/s$/, ''));

/**
 * What sentences say with these is another thing than their picture shows: to watch a film, first in line, Miss Li, a bus
 * stop; and what is seen is the thing to show.
 */
const OTHERWISE_MEANT = ['watch', 'line', 'miss', 'see', 'stop'];

const isPlural = (thing: string, answers: string[]) =>
  answers.some((answer) => answer !== thing && wordAt(answer.toLowerCase())?.word === thing);

const wordsIn = (sentence: string) =>
  (sentence.toLowerCase().match(/[a-z]+/g) ?? [])
    .map(wordAt)
    .filter((word): word is Word => !!word?.picture.length && !OTHERWISE_MEANT.includes(word.word));

/** Pictures show one thing. Beside a sentence about several, that would tell a wrong answer. */
const SEVERAL =
  /\b(two|three|four|five|six|seven|eight|nine|ten|many|several|these|those|both)\b|[两二三四五六七八九十]|很多|许多/i;

/** The word whose picture goes with a sentence: what it tells about. The fewer things its picture has, the plainer. */
export function picturedWord({ kind, text, options, answers }: Task) {
  const asked = kind !== 'translate' && text.includes('__') ? wordsIn(text) : [];
  // The picture doesn't tell which option is right: it shows what all of them are about.
  const [first = [], ...others] = options.map(wordsIn);
  const common = first.filter((word) => others.every((option) => option.includes(word)));
  const answered = kind === 'choice' ? common : answers.flatMap(([first]) => wordsIn(first));
  const right = answers.flatMap(([first]) => first);
  const isOfSeveral = SEVERAL.test([text, ...right].join(' '));
  return [...asked, ...answered]
    .filter(
      ({ group, word }) =>
        TURNS[group] > 0 && !(TURNS[group] === 1 && (isOfSeveral || isPlural(word, right))),
    )
    .sort((a, b) => TURNS[a.group] - TURNS[b.group] || a.picture.length - b.picture.length)[0]?.word;
}
