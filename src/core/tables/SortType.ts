/** The boxes of the word page. Players choose their order. */
export const SortType = {
  /** Memory aid by word roots. */
  Zhuji: 0,
  /** Chinese meanings. */
  Shiyi: 1,
  Sentence: 2,
  /** Forms of the word. */
  Transform: 3,
  Phrase: 4,
  /** English explanation. */
  Yingying: 5,
  /** Words derived from it. */
  Paisheng: 6,
  /** Word roots. */
  Cigen: 7,
  /** Synonyms. */
  Similar: 8,
  /** Antonyms. */
  Fanyi: 9,
  /** Words that look alike. */
  Xingjin: 10,
  /** Memory aid by sound. */
  Xieyin: 11,
} as const;
