/**
 * Words that are taught earlier by now, in other units, each with the word that comes first in its old unit since. Units
 * are kept under their first words, so none of these may begin one again.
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
};

/** The first word that a unit has now, by the one under which it is kept. */
export const firstNow = (word: string) => moved[word] ?? word;
