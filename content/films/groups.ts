import type { LetterGroup } from '../texts/letterGroups';
import { findWord } from '../words/findWord';
import { groupIn } from '../words/sounds';
import type { Film, Step } from './Film';
import type { PlaceName } from './places';
import { letter, word } from './things';

/** A word with the letters of a group in red. */
function wordWith(group: string, text: string, x: number, y: number, size: number) {
  const found = findWord(text);
  const plain = group.replaceAll('-', '');
  const from = text.indexOf(plain);
  const places = from < 0 ? [] : [...plain].map((_, i) => from + i);
  return word(text, x, y, size, (found && groupIn(found, group)[0]?.places) ?? places);
}

/** What a film teaches: letters with their sound, and with the name that single ones have. */
export interface Taught extends LetterGroup {
  name?: string;
}

export const written = ({ letters, name = '' }: Taught) => name + letters.replaceAll('-', '');

/** Where everything but the pet is. */
export const MIDDLE = 625;

/** Says a group and some of its words, which appear in a row. Things that were there under the same names give way. */
export function teach(who: string, group: Taught, count = 3): Step[] {
  const text = written(group);
  const size = text.length > 3 ? 130 : 160;
  // Words that a picture shows come first.
  const isShown = (text: string) => !!findWord(text)?.picture.length;
  const known = group.words.filter((text) => findWord(text));
  const row = known.sort((a, b) => Number(isShown(b)) - Number(isShown(a))).slice(0, count);
  const heard: Step[] = [
    ...(group.name ? [{ who, says: group.name }] : []),
    ...group.symbols.split(',').map((sounds) => ({ who, sounds })),
  ];
  return [
    ...heard.map(
      (step, i): Step => ({
        ...step,
        wait: 0.5,
        ...(i ? { points: 'letters' } : { shows: { letters: letter(text, MIDDLE, 110, size) } }),
      }),
    ),
    ...row.map((word, i): Step => {
      const x = MIDDLE + (i - (row.length - 1) / 2) * 218;
      return {
        who,
        says: word,
        shows: { [`word${i}`]: wordWith(group.letters, word, x, 350, 198) },
        wait: 0.5,
      };
    }),
  ];
}

export const PETS = ['huli02', 'leidian02', 'long02', 'huli03', 'leidian03', 'long03'];
export const PLACES: PlaceName[] = ['meadow', 'beach', 'forest', 'park', 'school', 'street'];

/** The film of a group; pets and places take turns. */
export function groupFilm(group: Taught, turn: number): Film {
  const [first] = group.symbols.split(',');
  return {
    accent: 'uk',
    place: PLACES[Math.floor(turn / 2) % PLACES.length],
    cast: { pet: { pet: PETS[turn % PETS.length], x: 170, size: 1.4 } },
    script: [
      ...teach('pet', group),
      { who: 'pet', tells: '跟我读！', wait: 0.2 },
      { who: 'pet', sounds: first, points: 'letters', wait: 1.4 },
      { who: 'pet', does: 'show', plays: 'getstar', points: 'letters word0 word1 word2', lasts: 1.2 },
    ],
  };
}
