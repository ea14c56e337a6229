/** What is said in the three acts of the opening story, by the name of its voice. */
export const filmLines = {
  once: '很久很久以前，海上有一群会说话的小岛，名叫词屿。',
  call: '喊一声 cake，蛋糕就会自己跑过来！',
  king: '有一天，深海里醒来一个大家伙。它好饿好饿！',
  gulp: '咕咚！它一口吞下了岛上的大词典。',
  burp: '嗝——！单词飞得满天都是，变成了一只只单词怪物！',
  wait: '老村长等呀等，等一个爱学习的孩子。',
  light: '快看，海上有一道光。是你来了！',
  friends: '这三个小伙伴，都想和你一起去冒险。',
  secret: '记住一个单词，就能收服一只怪物。',
  go: '翻开魔法书，出发吧！',
} as const;

export type FilmLine = keyof typeof filmLines;
