/** How many picture cards a letter group has, where it is more than one. They are numbered from 1. */
export const mutipleWord: Record<string, number> = {
  a: 3,
  ch: 2,
  ea: 2,
  l: 2,
  '-lm': 2,
  m: 2,
  n: 2,
  '-ng': 2,
  r: 2,
  se: 2,
  'sk-': 2,
  'sp-': 2,
  'st-': 2,
  th: 2,
  oo: 3,
  ear: 3,
  ew: 2,
  our: 2,
  ow: 2,
  ui: 2,
  ue: 2,
  ie: 2,
};

/** What each row of a level's board is about, from its second level on. */
export const symbolData: Record<string, string[]> = {
  2: [
    ...['双辅音字母①', '双辅音字母②', 'L军团①', 'R军团①', 'S军团①', 'S军团②'],
    ...['辅音音图①', '辅音音图②', 'R军团②', 'R军团③', 'L军团②', 'N军团'],
    ...['哑巴军', 'L军团③', 'L军团④', '“e”组合', '常见词缀①', '常见词缀②'],
  ],
  3: [
    ...['Short a 1', 'Short a 2', 'Short a 3', 'Short e 1', 'Short e 2', 'Short i 1'],
    ...['Short i 2', 'Short o 1', 'Short o 2', 'Short u 1', 'Short u 2'],
  ],
  4: ['Long a', 'Long e', 'Long i', 'Long o', 'Long u'],
  5: [
    '/ɑː/\n/wɔː(r)/\n/kwɔː(r)/',
    '/ɔː(r)/',
    '/ɔː/\n/ɔːl/',
    '/ə(r)/\n/ɜː/',
    '/ɜː/\n/ɪə(r)/\n/eə(r)/',
    '/ʊ/ /u:/\n/ɔɪ/ /aʊ/',
  ],
};
