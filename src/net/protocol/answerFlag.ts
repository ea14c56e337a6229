import { oneOf } from './schema';

/** How a word of a level or of a textbook unit was answered. */
export enum WordFlag {
  Right = 0,
  Wrong = 1,
}

/** How a word of the review plan or of the error book was answered: not the numbers of `WordFlag`. */
export enum ReviewFlag {
  Right = 1,
  Wrong = 2,
}

export const wordFlag = oneOf(WordFlag.Right, WordFlag.Wrong);
export const reviewFlag = oneOf(ReviewFlag.Right, ReviewFlag.Wrong);
