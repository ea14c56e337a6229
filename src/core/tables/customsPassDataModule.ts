/** The islands and their masters, as headings show them. */
export const customsPassDataModule = [
  { id: '1', customsPassName: '魔法森林!', boosName: '魔法森林树王·西坝!' },
  { id: '2', customsPassName: '水下管道城!', boosName: '水下管道城机械王·拉姆!' },
  { id: '3', customsPassName: '冰雪岛!', boosName: '冰雪岛占领者·奥姆丁!' },
  { id: '4', customsPassName: '宝藏岛!', boosName: '宝藏岛双头兄弟·金银!' },
  { id: '5', customsPassName: '瀑布岛!', boosName: '瀑布岛机龙王·萨特利!' },
  { id: '6', customsPassName: '迷之水底城!', boosName: '迷之水底城海王·洛基!' },
  { id: '7', customsPassName: '海底深渊!', boosName: '海底深渊深渊大魔王!' },
];
