/** The mini games, in the order of their menu: what the player reads, the screen that plays it, what it trains. */
const GAMES = [
  ['字母排序', 'LetterGameView', '字母', 'sort', 11712, '将散落一地的字母重新摆放回正确的位置。'],
  ['听音选字母', 'LetterSoundView', '字母', 'sound', 11713, '试着与一群可爱的字母互动一下吧。'],
  ['怪物开窗', 'MatchGameView', '字母', 'match', 11707, '打开所有窗户取得胜利。'],
  ['山洞探险', 'RunningGameView', '元音', 'run', 11710, '躲避障碍，通过正确的门，达到终点取得胜利。'],
  ['跳格子', 'JumpGridGame', '元音', 'jump', 11706, '跳到正确的格子，全部通过取得胜利。'],
  ['喂鲸鱼', 'FishGame', '辅音', 'snow', 11711, '选择正确的鱼喂给鲸鱼。'],
  ['疯狂赛车', 'RaceGame', '辅音', 'race', 11709, '选择正确的目标，避开错误，看看你能跑多远吧！'],
  ['海钓王', 'FishingGame', '混合', 'fish', 11705, '选择正确的鱼饵，钓上来更多的鱼！'],
  ['动物园', 'ZooGame', '混合', 'zoo', 11714, '配对正确的字母，把动物园打扫一遍吧。'],
  ['飞船探险', 'AirshipGame', '规则', 'airship', 11701, '驾驶飞船穿越正确的星球。'],
  ['恐龙蛋', 'DragonEggGame', '规则', 'dragonegg', 11704, '找出正确的恐龙蛋。'],
  ['降落伞', 'ParachuteGame', '规则', 'parachute', 11708, '跳伞过程中选出正确的选项。'],
  ['Bingo', 'BingoGame', '单词', 'bingo', 11703, '根据声音选择正确单词，拼出bingo获得胜利。'],
  ['炮击怪兽', 'BigGunGame', '单词', 'biggun', 11702, '选择正确目标，击退怪物的进攻！'],
  ['UFO', 'UfoGame', '', 'UFO', 11715, '用飞碟把货物搬运到正确的位置。'],
  ['指法练习', 'FingerEnterView', '', 'finger', undefined, '熟悉键盘，越打越快。'],
] as const;

type Game = (typeof GAMES)[number];

/** A mini game as the game menu shows it. */
export interface SmallGame {
  name: string;
  /** What it trains; nothing for those that the menu leaves out. */
  group: string;
  /** Its pictures in the menu. */
  pict: string;
  badge: string;
  /** The medal for all its stars. */
  badgeId?: number;
  des: string;
}

/** By the name that the player reads. */
export const smallGameData: Record<string, SmallGame> = Object.fromEntries(
  GAMES.map(([name, , group, pict, badgeId, des]) => [
    name,
    { name, group, pict, badge: `${pict}_b`, badgeId, des },
  ]),
);

/** The name that the player reads -> the screen that plays it. */
export const name2GameClass = Object.fromEntries(GAMES) as { [Each in Game as Each[0]]: Each[1] };
