import { ask, type Draft } from './ask';
import { type Lesson, lettersOf } from './Lesson';

/**
 * Fish that lack the letters of their bait, in the order of the baits. A fish is given to every bait that makes a word
 * of it: "c__" becomes "cat", "can" and "cap".
 */
const gapFish: Record<string, string[]> = {
  'at an ap': ['c__ h__ f__', 'c__ pl__ f__', 'c__ tr__'],
  'og ot op': ['fr__ d__', 'sp__ n__ d__', 'st__ dr__'],
  'll ss ck': ['wa__ be__ sme__', 'dre__ gla__ gra__', 'so__ clo__ bla__'],
  'fr gr tr': ['__uit __iend __idge __ee', '__een __ape __andpa', '__uck __ee'],
  'one ose ope': ['b__ st__ ph__', 'r__ th__', 'r__ sl__'],
  'out own ouse': ['ab__ __side', 'br__ cl__', 'h__ m__'],
  'ing ink ong': ['spr__ sw__ s__', 'dr__ s__', 'al__ s__'],
};

/** A letter group is a bait, and its words are the fish; none of them has the letters of another bait. */
export function baits({ groups }: Lesson, stage: number): Draft[] {
  const gaps = gapFish[groups.map(({ letters }) => letters).join(' ')];
  if (gaps && stage === 2)
    return groups.map(({ letters }, place) => ask('', [letters], gaps[place].split(' ')));
  const hung = groups.slice(0, stage + 2);
  return hung.map((group) => {
    const strangers = hung.filter((other) => other !== group).map(lettersOf);
    const words = group.words.filter((word) => !strangers.some((letters) => word.includes(letters)));
    return ask('', [group.letters], words);
  });
}
