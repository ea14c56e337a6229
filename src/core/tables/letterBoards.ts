const cards = (count: number, groups: string) =>
  Object.fromEntries(groups.split(' ').map((letters) => [letters, count]));

/** How many picture cards a letter group has, where it is more than one. They are numbered from 1. */
export const mutipleWord: Record<string, number> = {
  ...cards(2, 'ch ea l -lm m n -ng r se sk- sp- st- th ew our ow ui ue ie'),
  ...cards(3, 'a oo ear'),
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
