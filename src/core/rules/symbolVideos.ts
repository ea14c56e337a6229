/** Type, number of the first symbol, number of its video, and the symbols that follow each other. */
const ROWS: [type: string, id: number, video: number, symbols: string][] = [
  ['短元音', 1, 1, 'ʌ ɒ ə ɪ ʊ e æ'],
  ['长元音', 21, 8, 'ɑː ɔː ɜː iː uː'],
  ['双元音', 31, 13, 'eɪ aɪ ɔɪ ɪə eə ʊə aʊ əʊ'],
  ['清辅音', 41, 21, 'p t k f s ʃ tʃ'],
  ['清辅音', 49, 29, 'θ'],
  ['浊辅音', 51, 31, 'b d ɡ v z ʒ dʒ'],
  ['浊辅音', 59, 39, 'ð'],
  ['鼻音', 61, 41, 'm n ŋ'],
  ['拟拼音', 71, 44, 'h r l'],
  ['半元音', 81, 47, 'w j'],
  ['短元音', 83, 4, 'i'],
];

/** The videos that teach the phonetic symbols. */
export const symbolVideos = ROWS.flatMap(([type, id, video, symbols]) =>
  symbols
    .split(' ')
    .map((phonetic, at) => ({ id: String(id + at), phonetic, type, url: `${video + at}.mp4` })),
);
