/**
 * Units are kept under their first word. These words have moved to another unit; beside each stands the one that begins
 * its old unit now. None of them may begin a unit again.
 */
export const moved: Record<string, string> = {
  'hurry up': 'give up',
  strict: 'generous',
  traffic: 'vehicle',
  email: 'internet',
  'take turns': 'take notes',
  blackboard: 'glue',
  classmate: 'monitor',
  grandfather: 'roommate',
  gym: 'canteen',
  exercise: 'fit',
  shall: 'barely',
  trousers: 'blouse',
  half: 'pair',
};

/** Words that used to be spelled in another way. */
const spelledAnew = new Map([['ferris wheel', 'Ferris wheel']]);

export const spelledNow = (word: string) => spelledAnew.get(word) ?? word;

/** The first word that a unit has now, by the one under which it is kept. */
export const firstNow = (word: string) => moved[spelledNow(word)] ?? spelledNow(word);
