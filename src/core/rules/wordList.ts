/** Lists of words that a player can look through, practise and put on paper, by the numbers that the server has for them. */
export enum WordList {
  /** What is due in the review plan. */
  Review = 1,
  /** The error book. */
  Mistakes = 2,
  Collection = 3,
  Island = 4,
  Textbook = 5,
}

/** So many words of such a list go on paper at once. */
export const MOST_PRINTED = 2000;
