/** How many words each island teaches. */
const WORDS = [145, 420, 700, 750, 750, 750];

export const wordCountOf = (island: number) => WORDS[island - 1] ?? 0;
