const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Stickers that were taken out: their numbers are never used again. */
const GONE = [2, 3, 9, 12, 14];

/** All that friends can say to each other: each number is a picture. */
export const stickers = {
  pictures: numbers(1, 40).filter((number) => !GONE.includes(number)),
  words: numbers(100, 126),
};

export const isSticker = (number: number) =>
  stickers.pictures.includes(number) || stickers.words.includes(number);
