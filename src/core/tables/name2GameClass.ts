/** Mini games: the name that the player reads -> the screen that plays it. */
export const name2GameClass = {
  字母排序: 'LetterGameView',
  听音选字母: 'LetterSoundView',
  山洞探险: 'RunningGameView',
  跳格子: 'JumpGridGame',
  喂鲸鱼: 'FishGame',
  指法练习: 'FingerEnterView',
  Bingo: 'BingoGame',
  炮击怪兽: 'BigGunGame',
  海钓王: 'FishingGame',
  疯狂赛车: 'RaceGame',
  动物园: 'ZooGame',
  UFO: 'UfoGame',
  恐龙蛋: 'DragonEggGame',
  飞船探险: 'AirshipGame',
  降落伞: 'ParachuteGame',
  怪物开窗: 'MatchGameView',
} as const;
