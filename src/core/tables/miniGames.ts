/*
 * Holds all that the mini games need outside their own screens: menu text, picture, medal, help
 * and the files to load first. The table `miniGames` is the one source, and the types and lists
 * below it are derived from it, so a new entry reaches them all. `gameRecords` turns the table
 * into a list in which each game carries its name, and `gameSets` turns that list into preload
 * sets, which the other preload sets take in. Everything is built once when the module loads, with
 * helpers that make file names from figure names.
 */
import { figure, player } from './playerFigures';

/**
 * What an entry must have. The table is only checked against this, which leaves its exact texts
 * known to the compiler; `gameRecords` hands the entries out under this type, so there `group`,
 * `helpName` and the medal's `title` may be undefined and have to be asked for.
 */
interface MiniGame {
  /** The class of its screen. */
  screen: string;
  /** Its tab in the menu, which leaves out a game without one: no lesson plays it. */
  group?: '字母' | '元音' | '辅音' | '混合' | '规则' | '单词';
  /** What the menu says of it. */
  des: string;
  /** The name of its picture in the menu. */
  pict: string;
  /** For all of its stars: a number of its own, the drawing on it, and its title, should that be another. */
  medal: { id: number; sign: string; title?: string };
  /** Its preload set, with the folders of its pictures and its other files. */
  source: string;
  /**
   * Paths of two kinds in one list: a picture folder has no ending, as `smallgmae/zoo`, and a
   * single file has one, as `spine/dianji.png`. A figure takes two entries, its picture and its
   * `.sk`.
   */
  files: readonly string[];
  /** What its question mark tells, line by line, and under which name, should that be another. */
  help: readonly string[];
  /**
   * Only 听音选字母 sets it: its menu name speaks of choosing letters, its help goes by 字母发音.
   */
  helpName?: string;
}

/**
 * Six files: picture and skeleton for each of the three roles. The table is built before it can
 * know who plays, so a game with a runner lists all roles. It has to stand above `miniGames`,
 * which spreads it while the module loads.
 */
const RUNNERS = player('runner');
/**
 * Two files, `spine/dianji.png` and `spine/dianji.sk`, which eight of the games list. Each spreads
 * them into a list of its own, so a game that doesn't need them simply leaves them out.
 */
const HAND = figure('spine/dianji');

/** The mini games by the names that the player reads, in the order of their menu. */
export const miniGames = {
  字母排序: {
    screen: 'LetterGameView',
    group: '字母',
    des: '将散落一地的字母重新摆放回正确的位置。',
    pict: 'sort',
    medal: { id: 11712, sign: 'input-latin-uppercase' },
    source: 'lettergame',
    files: ['smallgmae/lettergame', 'animate/particles', 'smallgame/lettergame/putin.part', ...RUNNERS],
    help: [
      '字母积木被撞飞了！',
      '把它们一个个拖回自己的位置，从A到Z排整齐。',
      '第二关和第三关有沙漏：时间走完以前排好，才能拿到星星。',
    ],
  },
  听音选字母: {
    screen: 'LetterSoundView',
    group: '字母',
    des: '试着与一群可爱的字母互动一下吧。',
    pict: 'sound',
    medal: { id: 11713, sign: 'input-latin-lowercase', title: '字母游戏' },
    source: 'lettersound',
    files: ['smallgmae/lettersound', 'animate/letters', 'animate/lettersound/letter.ani'],
    help: ['仔细听声音，点出对应的字母。', '点一点字母，它还会跟你打招呼。'],
    helpName: '字母发音',
  },
  怪物开窗: {
    screen: 'MatchGameView',
    group: '字母',
    des: '打开所有窗户取得胜利。',
    pict: 'match',
    medal: { id: 11707, sign: 'window' },
    source: 'matchgame',
    files: ['smallgmae/matchgame'],
    help: ['每次打开两扇窗户。', '找到能配成一对的，比如大写A和小写a。', '记住它们的位置，次数是有限的哦。'],
  },
  山洞探险: {
    screen: 'RunningGameView',
    group: '元音',
    des: '躲避障碍，通过正确的门，到达终点取得胜利。',
    pict: 'run',
    medal: { id: 11710, sign: 'flashlight' },
    source: 'runninggame',
    files: [
      ...['smallgmae/runninggame', 'animate/leaves', 'animate/stones', 'animate/hit', ...RUNNERS],
      ...['smallgame/runninggame/blockEffect.ani', ...HAND],
    ],
    help: [
      '山洞里有三条路，点一点就能换路。',
      '听清楚问题，跑进写着正确答案的门。',
      '躲开障碍，数数这一局能捡到几枚金币！',
    ],
  },
  跳格子: {
    screen: 'JumpGridGame',
    group: '元音',
    des: '跳到正确的格子，全部通过取得胜利。',
    pict: 'jump',
    medal: { id: 11706, sign: 'frog' },
    source: 'jumpgrid',
    files: [
      ...['smallgmae/jumpgrid', 'animate/boom', 'animate/poison', 'animate/wind', ...RUNNERS],
      ...['smallgame/jumpgrid/FailAni.ani', ...HAND],
    ],
    help: [
      '每一排有三个格子，只有一个是对的。',
      '想好了再跳，别的格子里有陷阱！',
      '跳过七排，就能拿到星星。',
    ],
  },
  喂鲸鱼: {
    screen: 'FishGame',
    group: '辅音',
    des: '选择正确的鱼喂给鲸鱼。',
    pict: 'snow',
    medal: { id: 11711, sign: 'spouting-whale' },
    source: 'fishgame',
    files: [
      ...['smallgmae/fishgame', ...RUNNERS, ...HAND],
      ...['jingyu', 'shengzhi'].flatMap((name) => figure(`spine/smallgame/jumpgrid/${name}`)),
    ],
    help: ['鲸鱼饿了！', '听声音，找到它想吃的那条鱼，点一下剪断绳子。', '三次喂错，鲸鱼就游走了。'],
  },
  疯狂赛车: {
    screen: 'RaceGame',
    group: '辅音',
    des: '选择正确的目标，避开错误，看看你能跑多远吧！',
    pict: 'race',
    medal: { id: 11709, sign: 'racing-car' },
    source: 'race',
    files: [
      ...['smallgmae/racegame', ...player('driver'), ...HAND],
      ...['fireAni', 'speedAni'].map((name) => `smallgame/racegame/${name}.ani`),
    ],
    help: [
      '迎面飘来一个个单词泡泡。',
      '对的单词，让车子接住它；错的单词，按“冲”撞开它。',
      '按“跳”接住汽油桶，就能开得更远。',
    ],
  },
  海钓王: {
    screen: 'FishingGame',
    group: '混合',
    des: '选择正确的鱼饵，钓上来更多的鱼！',
    pict: 'fish',
    medal: { id: 11705, sign: 'fishing-pole' },
    source: 'fishing',
    files: [
      ...['smallgmae/fishinggame', ...player('angler'), ...HAND],
      ...figure('spine/smallgame/jumpgrid/jingyu'),
    ],
    help: [
      '先选一个鱼饵，等鱼游近了，点“放线”。',
      '单词里有这些字母，或者正好缺这些字母的鱼，才会上钩。',
      '上钩以后，快快点“快拉！”，把它拉上来。钓到五条就过关。',
    ],
  },
  动物园: {
    screen: 'ZooGame',
    group: '混合',
    des: '配对正确的字母，把动物园打扫一遍吧。',
    pict: 'zoo',
    medal: { id: 11714, sign: 'lion' },
    source: 'zoo',
    files: ['smallgmae/zoo', ...RUNNERS, ...figure('spine/smallgame/zoo/cleaner')],
    help: [
      '每次翻开两堆干草。',
      '一堆下面是字，一堆下面是声音，它们是一对的话，小动物就会回来。',
      '全部配对以后，找到藏起来的星星。',
    ],
  },
  飞船探险: {
    screen: 'AirshipGame',
    group: '规则',
    des: '驾驶飞船穿越正确的星球。',
    pict: 'airship',
    medal: { id: 11701, sign: 'flying-saucer' },
    source: 'airship',
    files: ['smallgmae/airship', 'wordGame', ...player('rocket'), ...HAND],
    help: [
      '前面有三颗星球，每颗上有一个答案。',
      '点亮正确的那一颗；再点它一下，或者点“选它”。',
      '过关后加速五秒，数数能接到几枚金币！',
    ],
  },
  恐龙蛋: {
    screen: 'DragonEggGame',
    group: '规则',
    des: '找出正确的恐龙蛋。',
    pict: 'dragonegg',
    medal: { id: 11704, sign: 'sauropod' },
    source: 'dragonegg',
    files: [
      ...['smallgmae/dragonEgg', 'wordGame', ...RUNNERS],
      ...['guaiA10e', 'guaiD2a'].flatMap((name) => figure(`spine/smallgame/dragonEgg/${name}`)),
    ],
    help: [
      '三个蛋里，只有一个是对的。',
      '点一下，走到它下面；再点一下，或者点“爬上去”。',
      '选对了，小恐龙就会破壳而出，去找妈妈。',
    ],
  },
  降落伞: {
    screen: 'ParachuteGame',
    group: '规则',
    des: '跳伞过程中选出正确的选项。',
    pict: 'parachute',
    medal: { id: 11708, sign: 'parachute' },
    source: 'parachute',
    files: ['smallgmae/parachute', 'wordGame', ...player('parachutist')],
    help: [
      '你正在慢慢飘下来。',
      '点一下正确的水滴，飘到它上面；再点一下，或者点“确定”。',
      '有小喇叭的可以听了又听，选好了点“确定”。',
    ],
  },
  Bingo: {
    screen: 'BingoGame',
    group: '单词',
    des: '根据声音选择正确单词，拼出bingo获得胜利。',
    pict: 'bingo',
    medal: { id: 11703, sign: 'bullseye' },
    source: 'bingogame',
    files: ['smallgmae/bingogame'],
    help: ['听声音，在格子里找到它。', '横着、竖着或者斜着连成一条线，就是 Bingo！'],
  },
  炮击怪兽: {
    screen: 'BigGunGame',
    group: '单词',
    des: '选择正确目标，击退怪物的进攻！',
    pict: 'biggun',
    medal: { id: 11702, sign: 'water-pistol' },
    source: 'biggun',
    files: [
      ...['smallgmae/biggungame', 'animate/wind', 'animate/smoke', 'animate/boom', 'animate/hit'],
      ...['doorAni', 'smokeAni', 'boomAni', 'attackAni'].map((name) => `smallgame/biggungame/${name}.ani`),
      ...[...player('gunner'), ...HAND],
    ],
    help: [
      '三只怪兽带着三个答案走过来了。',
      '点中带着正确答案的那只，大炮就会开火。',
      '别让它们走到你面前！',
    ],
  },
  UFO: {
    screen: 'UfoGame',
    des: '用飞碟把货物搬运到正确的位置。',
    pict: 'UFO',
    medal: { id: 11715, sign: 'package' },
    source: 'ufo',
    files: ['smallgmae/ufogame', ...player('driver'), ...HAND],
    help: [
      '驾驶飞碟左右移动，飞过箱子就能听到它的声音。',
      '点一下箱子，把它吊起来；飞到塔上，再点一下放下。',
      '按顺序搬，最下面的是第一个。',
    ],
  },
} as const satisfies Record<string, MiniGame>;

/**
 * `as const` keeps each text of the table as a type of its own. Were the table annotated as
 * `Record<string, MiniGame>` instead, the names below would all widen to `string` and a misspelt
 * game would compile.
 */
type Games = typeof miniGames;

/**
 * The keys of the table, so renaming a game there makes the compiler point at each typed use of
 * the old name.
 */
export type GameName = keyof Games;
/**
 * Looks up `screen` in every entry at once: `Bingo` adds `BingoGame`, `UFO` adds `UfoGame`.
 */
export type GameScreen = Games[GameName]['screen'];

/** Those that lessons play. */
export type LessonGameName = {
  /**
   * Maps each name to itself or to `never`, and the lookup by `GameName` after it gathers the
   * results in a union, from which `never` drops out. `Bingo` has the group 单词 and stays; `UFO`
   * has no group and falls away. Giving `UFO` a group would let it in with no change here.
   */
  [Name in GameName]: Games[Name] extends { group: string } ? Name : never;
}[GameName];

/** The same one after the other. */
export const gameRecords = (Object.keys(miniGames) as GameName[]).map(
  (name): MiniGame & { name: GameName; screen: GameScreen } => ({ name, ...miniGames[name] }),
);

/** What is loaded before each game. */
export const gameSets = Object.fromEntries(gameRecords.map(({ source, files }) => [source, files])) as {
  /**
   * The key is the game's `source`, not its name: 疯狂赛车 is found under `race`. `Object.fromEntries`
   * forgets which keys it was given, so the cast restores them, and the set names of the preload
   * tables rely on that. No two games may share a source, since the later one would replace the
   * files of the earlier.
   */
  [Name in GameName as Games[Name]['source']]: readonly string[];
};
