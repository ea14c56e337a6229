/** "a,b,c": letters, letter groups, words or pairs. Blanks belong to the items. */
export const commaList = (text: string): string[] => (text ? text.split(',') : []);

/** "ABC": every character is an item. */
export const letterRun = (text: string): string[] => [...text];

/** "a,b|c,d": groups of items. A group may be empty. */
export const groupsOf = (text: string): string[][] => text.split('|').map(commaList);

/** "A|a": the two windows that belong together. */
export const pairOf = (item: string): string[] => item.split('|');

/** "apple|ant,ball|bed": for the n-th answer, all that may be its partner. */
export const partnersOf = (option: string): string[][] => commaList(option).map(pairOf);

/** The rest of a list when each of these has been taken out once. */
export function without(list: readonly string[], taken: readonly string[]): string[] {
  const left = [...list];
  for (const item of taken) {
    const place = left.indexOf(item);
    if (place >= 0) left.splice(place, 1);
  }
  return left;
}

/** Whether one answer counts as the other: it is the same, or a group of the option, "ai,ay|c,k", holds both. */
export const soundsAlike = (option: string, one: string, other: string): boolean =>
  one === other || groupsOf(option).some((group) => group.includes(one) && group.includes(other));

/** The small letter of "b", "B" or "Bb"; nothing for "ee" and other groups. */
export function letterOf(item: string): string | undefined {
  const letter = item.charAt(0).toLowerCase();
  return [letter, letter.toUpperCase(), letter.toUpperCase() + letter].includes(item) ? letter : undefined;
}
