/** A mini game as the game menu shows it. */
export interface SmallGame {
  name: string;
  /** Its pictures in the menu. */
  pict: string;
  badge: string;
  /** The medal for all its stars. */
  badgeId?: number;
  /** What is loaded before it opens. */
  source: string;
  des: string;
}

const rows: [name: string, pict: string, badgeId: number | undefined, source: string, des: string][] = [
  ['字母排序', 'sort', 11712, 'lettergame', '将散落一地的字母重新摆放回正确的位置。'],
  ['听音选字母', 'sound', 11713, 'lettersound', '试着与一群可爱的字母互动一下吧。'],
  ['炮击怪兽', 'biggun', 11702, 'biggun', '选择正确目标，击退怪物的进攻！'],
  ['海钓王', 'fish', 11705, 'fishing', '选择正确的鱼饵，钓上来更多的鱼！'],
  ['疯狂赛车', 'race', 11709, 'race', '选择正确的目标，避开错误，看看你能跑多远吧！'],
  ['山洞探险', 'run', 11710, 'runninggame', '躲避障碍，通过正确的门，达到终点取得胜利。'],
  ['跳格子', 'jump', 11706, 'jumpgrid', '跳到正确的格子，全部通过取得胜利。'],
  ['喂鲸鱼', 'snow', 11711, 'fishgame', '选择正确的鱼喂给鲸鱼。'],
  ['指法练习', 'finger', undefined, 'fingerTrainLevel', '熟悉键盘，越打越快。'],
  ['Bingo', 'bingo', 11703, 'bingogame', '根据声音选择正确单词，拼出bingo获得胜利。'],
  ['动物园', 'zoo', 11714, 'zoo', '配对正确的字母，把动物园打扫一遍吧。'],
  ['UFO', 'UFO', 11715, 'ufo', '用飞碟把货物搬运到正确的位置。'],
  ['恐龙蛋', 'dragonegg', 11704, 'dragonegg', '找出正确的恐龙蛋。'],
  ['飞船探险', 'airship', 11701, 'airship', '驾驶飞船穿越正确的星球。'],
  ['降落伞', 'parachute', 11708, 'parachute', '跳伞过程中选出正确的选项。'],
  ['怪物开窗', 'match', 11707, 'matchgame', '打开所有窗户取得胜利。'],
];

/** The mini games by the name that the player reads. */
export const smallGameData: Record<string, SmallGame> = Object.fromEntries(
  rows.map(([name, pict, badgeId, source, des]) => [
    name,
    { name, pict, badge: `${pict}_b`, badgeId, source, des },
  ]),
);
