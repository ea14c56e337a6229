/** Words that used to be spelled in another way. What players have learnt goes on under the new spelling. */
const spelledAnew = new Map([['ferris wheel', 'Ferris wheel']]);

/** Changes with the list above. */
export const spelling = [...spelledAnew].join();

export const spelledNow = (word: string) => spelledAnew.get(word) ?? word;

/** Whether a word stands somewhere in it in its old spelling. */
export function hasOldSpelling(kept: object) {
  const text = JSON.stringify(kept);
  return [...spelledAnew.keys()].some((word) => text.includes(word));
}
