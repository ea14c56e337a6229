/*
 * Says which files belong to each named set that is loaded ahead of a screen. There are two forms:
 * `LISTED_SETS` holds finished load items with their types, and `FOLDERS_OF_SETS` holds plain
 * lists of folders and files, among them those of the mini games. Small helpers build the paths,
 * and the numbered ones do so for a role, an island or a guardian. All of it is put together once,
 * as the module loads, so a helper or shared list has to stand above the table that uses it.
 * `SetName` joins the keys of both tables into the names that can be asked for.
 */
import type { LoadItem } from '../../engine/load/load';
import { roleSkeleton } from '../rules/outfit';
import { gameSets } from './miniGames';
import { figure } from './playerFigures';

/**
 * Packs any number of folders into one load item: `atlas('mainview', 'common')` asks for
 * `res/atlas/img/mainview.atlas` and `res/atlas/img/common.atlas`. Folders come without a slash at
 * either end, since the path around them is added here.
 */
const atlas = (...folders: string[]): LoadItem => ({
  url: folders.map((folder) => `res/atlas/img/${folder}.atlas`),
  type: 'atlas',
});

/**
 * Glues `folder`, name and `ending` together for each name, with nothing put between them. So
 * `folder` brings its own slash, or is empty when the names hold whole paths, as with the role
 * figures. It may also end in the start of a file name: `img/worldMap/island` with `2_1` and
 * `.png` gives `img/worldMap/island2_1.png`. Names are parted by exactly one blank; a second blank
 * would make an empty name and ask for a file that is only folder and ending.
 */
const files = (type: LoadItem['type'], folder: string, names: string, ending = ''): LoadItem => ({
  url: names.split(' ').map((name) => folder + name + ending),
  type,
});

/** Figures of the hub: each a picture and what moves it. */
const HUB_FIGURES = 'unlimit/chuansongmen unlimit/kuangche main/hedao unlimit/jinyufeiting unlimit/huoshan';

/**
 * Serves as the set `home` and as the beginning of `home101` to `home103`, which add the skeleton
 * of one role at the end. What is added here is therefore loaded in all four. The hub figures are
 * listed twice on purpose: their pictures load as images and their `.sk` files as json, so a new
 * figure in `HUB_FIGURES` needs both files.
 */
const HOME = [
  atlas('mainview', 'common'),
  files('image', 'img/mainview/', 'bottom island surf', '.png'),
  { url: ['img/mainview/sky.jpg', 'img/mainview/cloud.png', 'img/common/studyTip.png'], type: 'image' },
  { url: figure('spine/dianji') },
  files('image', 'newspine/', HUB_FIGURES, '.png'),
  files('json', 'newspine/', HUB_FIGURES, '.sk'),
] satisfies LoadItem[];

/** The hub with the role that the player has chosen. */
const homeOf = (role: number) => [...HOME, { url: figure(`newspine/unlimit/skin/${roleSkeleton(role)}`) }];

/** The roles to choose from, and the pet of each. */
const ROLE_FIGURES = [
  'spine/dress/RWQB01 spine/dress/RWQB02 spine/dress/RWQB03',
  'newspine/unlimit/pet/leidian01 newspine/unlimit/pet/huli01 newspine/unlimit/pet/long01',
].join(' ');

/** Where words are fought for. The ground of an island comes with the island. */
const GROUND = 'img/bg/wordGame/bg1.jpg';

/** The tiles of its units and the chosen one, its sea and its grounds. */
const island = (nr: number) => [
  atlas('worldMap', 'myword'),
  { url: ['gezi', 'xuanze'].flatMap((name) => figure(`newspine/unlimit/${name}`)) },
  files('image', 'img/worldMap/island', `${nr}_1 ${nr}_2 boss bigboss`, '.png'),
  { url: [`img/worldMap/sea${nr}.jpg`, `img/bg/wordGame/bg${nr}.jpg`] },
];

/** The guardian of an island on its own ground. */
const guardian = (nr: number, name: string) => [
  ...['wordGame', 'wordAdvanture', `img/wordBossGame/bg${nr}.jpg`],
  ...figure(`newspine/unlimit/${name}`),
];

/** An island of the older maps, with its sea and the points of its levels. */
const levelMap = (nr: number) => [
  ...['smallLevel', `img/worldMap/sea${nr}.jpg`, `img/bg/bigLevel${nr}.jpg`],
  `mapLevelPoint/MapLevelPoint${nr}.json`,
];

/**
 * Names of the tables under `json/`, loaded with the set `login`: `medal` becomes
 * `json/medal.json`. The rows are joined with a blank because `files` splits there; without it
 * `AchConfig` and `medal` would run together into one name. `words_split` and `word_split` are two
 * different files.
 */
const TABLES = [
  'dress_up ws words_split word_split coords alphabet keyboard gameHelp WordGameModes word_group AchConfig',
  'medal word_sentence prop_info frag_group mochong cards random_word mosterName myspace_conf',
  'display_awards_config sentence_digging split_color phonics_color symbol_info islandWordNum undrawn_words',
].join(' ');

/**
 * Single pictures from `img/dialog/`, which the set `login` loads beside the `dialog` atlas. Names
 * go without `.png`, which `files` adds.
 */
const DIALOG_PICTURES = 'innerbg list_bg list_bg_s msgbg popup_bg title_orange title_warn';

/** Sets that hold more than the pictures of their screens. */
export const LISTED_SETS = {
  login: [
    atlas('login'),
    atlas('dialog'),
    { url: ['font/YouSheBiaoTiHei.ttf'], type: 'font' },
    files('image', 'img/dialog/', DIALOG_PICTURES, '.png'),
    files('json', 'json/', TABLES, '.json'),
    // Also the loading overlay and toasts, which come over any screen.
    atlas('loading', 'common'),
    { url: ['img/loading/loading.png', ...figure('newspine/unlimit/pet/huli01')] },
  ],
  home: HOME,
  home101: homeOf(101),
  home102: homeOf(102),
  home103: homeOf(103),
  story: [
    atlas('common', 'role'),
    { url: ['animate/pethalo.ani'], type: 'json' },
    files('image', 'newspine/unlimit/story/', 'Diyimu Dierdisanmu', '.png'),
    files('json', 'newspine/unlimit/story/', 'Diyimu Dierdisanmu', '.sk'),
  ],
  role: [
    atlas('role'),
    files('image', 'img/role/', 'bg_role islet', '.png'),
    files('image', '', ROLE_FIGURES, '.png'),
    files('json', '', ROLE_FIGURES, '.sk'),
  ],
  worldmap: [
    atlas('worldMap', 'myword'),
    { url: ['img/worldMap/bg.jpg', 'img/worldMap/route.png', ...figure('spine/dianji')] },
  ],
  island1: island(1),
  island2: island(2),
  island3: island(3),
  island4: island(4),
  island5: island(5),
  island6: island(6),
  shop: [
    atlas('market'),
    files('image', 'img/market/', 'stage baseseat glow houseBg houseFloor', '.png'),
    { url: ['img/market/bg.jpg', ...figure('newspine/skin/chibang')] },
  ],
} satisfies Record<string, readonly LoadItem[]>;

/** The large pictures that count right answers in a row. Each brings the next one: all of them would take much memory. */
export const COMBO_PICTURES = 'img/wordGame/hit';

/**
 * The common stock of four sets: `wordMode` is this very list, while `tryOutCopy`, `reading` and
 * `guidedStudy` spread it and add their own, such as `fingerPractice`. A file added here is loaded
 * for all four, so what just one of them needs belongs in that set. The ground is the picture of
 * the first island; those of the other islands come with the `island` sets.
 */
const WORD_MODE = [
  ...['wordGame', 'wordAdvanture', 'newWordGame', 'wordDetail', 'wordExport'],
  ...[GROUND, ...figure('newspine/unlimit/uieffect_7')],
];

/**
 * Fourteen files, a picture and a skeleton for each of the seven names: `qingtong` gives
 * `spine/cardwar/daiji_qingtong.png` and `spine/cardwar/daiji_qingtong.sk`. Both `cardwar` and
 * `cardwarResult` list them all, whichever badge is to be shown; `cardwar_game` goes without them.
 */
const CARD_BADGES = ['qingtong', 'baiyin', 'huangjin', 'bojin', 'zhuanshi', 'wangzhe', 'quesheng'].flatMap(
  (dan) => figure(`spine/cardwar/daiji_${dan}`),
);

/** All other sets: the picture folders of their screens, and files that these show from elsewhere. */
export const FOLDERS_OF_SETS = {
  entrance: ['entrance'],
  setting: ['setting', 'roleInfo', 'img/common/Background.png'],
  egg: ['img/main/light.png', ...['spine/podan001', 'spine/podan002'].flatMap(figure)],
  levelup: ['levleup', 'img/common/resultBg.png', ...figure('newspine/unlimit/uieffect_tubiao')],
  roleInfo: ['roleInfo'],
  achieve: ['achieve'],
  ...gameSets,
  myword: ['myword', 'img/studyEntry/studybg.jpg', ...figure('spine/icon')],
  gamemenu: ['smallgmae/gamemenu', 'img/studyEntry/studybg.jpg'],
  fingerTrainLevel: ['fingerTrainLevel'],
  phonics: ['phonics', 'img/studyEntry/studybg.jpg'],
  eyedefend: ['eyesave'],
  newspell: ['newSpell', 'img/studyEntry/studybg.jpg'],
  pronounce: ['pronounce', 'img/pronounce/BG.jpg'],
  worldBoss: ['worldBoss', 'newWordGame', 'img/wordGame/blow.png', ...figure('spine/chest_divine')],
  task: [
    ...['task', 'achieve', 'img/common/Background.png'],
    ...['tutor', 'uncommon', 'rare', 'epic', 'legend'].flatMap((kind) => figure(`spine/chest_${kind}`)),
  ],
  review: [
    ...['review', 'newWordGame', 'img/studyEntry/studybg.jpg'],
    ...['spine/niudan', 'spine/UI_Box_randomSeed'].flatMap(figure),
  ],
  cardwar: [
    ...['cardWar/home', 'cardWar', ...CARD_BADGES],
    ...[...figure('spine/VS'), ...figure('newspine/skin/chibang')],
  ],
  cardBook: ['cardWar/book', 'cardWar'],
  cardwarResult: [
    ...['cardWar/result', ...CARD_BADGES],
    ...[...figure('newspine/unlimit/uieffect_tubiao'), ...figure('newspine/skin/chibang')],
  ],
  cardwar_game: ['cardWar/game', 'cardWar', 'cardWar/home', 'newWordGame', 'img/wordGame/blow.png'],
  grammarTrain: ['grammarTrain'],
  petinfo: ['petInfo', 'icon/pet'],
  house: ['house', 'mainview', 'animate/ring', 'img/house/lawn.png', 'img/house/meadow.png'],
  houseView: [
    ...['house', 'mainview', 'common'],
    ...[101, 102, 103].map((role) => `img/houseView/garden${role}.jpg`),
    ...['img/house/JiaoSui', 'img/house/KaiKuang'].flatMap(figure),
  ],
  evolution: ['petInfo', ...['newspine/unlimit/jinhua_c1', 'newspine/unlimit/jinhua_c3'].flatMap(figure)],
  bag: ['bag'],
  deepSea: ['newWordGame', 'deepSea', 'img/common/Background.png'],
  growGuide: ['growGuide'],
  rank: ['historyRecords', 'img/common/Background.png'],
  levelRank: ['historyRecords'],
  levelModes: ['modelDialog', 'myword'],
  wordsType: ['wordsTypeDialog', 'img/studyEntry/studybg.jpg'],
  wordTraining: ['wordGame', 'wordAdvanture', 'img/wordsTypeDialog/classroom.jpg'],
  trainingResult: ['wordsTypeDialog', GROUND, ...figure('newspine/unlimit/uieffect_tubiao')],
  fingerPractice: ['fingerPractice'],
  fingerTrain: ['fingerTrain'],
  friend: ['friend', 'img/role/islet.png'],
  newbieGift: [
    'activity/newbiegift',
    ...['newspine/unlimit/guangxiao_1', 'newspine/unlimit/zmd', 'newspine/skin/chibang'].flatMap(figure),
    ...figure('spine/dianji'),
  ],
  shareGift: ['sharegift', 'img/common/Background.png'],
  storyBook: ['story'],
  bossCage: [
    ...['img/bg/wordGame/bg7.jpg', ...figure('newspine/unlimit/story/Diwumu')],
    ...['UI1', 'UI2', 'simg1', 'simg2', 'simg3'].map((name) => `img/mainview/${name}.png`),
  ],
  aboutUs: ['about', 'img/common/Background.png'],
  wordExport: ['wordExport', 'img/myword/Background.png'],
  wordMode: WORD_MODE,
  tryOutCopy: [...WORD_MODE, 'fingerPractice'],
  reading: [...WORD_MODE, 'pronounce', ...figure('newspine/unlimit/huatong')],
  letterGroups: ['pronounce', 'img/common/Background.png'],
  guidedStudy: [...WORD_MODE, ...['spine/huoCheTou', 'spine/huoCheXiang'].flatMap(figure)],
  levelMap1: levelMap(1),
  levelMap2: levelMap(2),
  levelMap3: levelMap(3),
  levelMap4: levelMap(4),
  levelMap5: levelMap(5),
  levelMap6: levelMap(6),
  guardian1: guardian(1, 'Shuren'),
  guardian2: guardian(2, 'Jiqiren'),
  guardian3: guardian(3, 'Shouren'),
  guardian4: guardian(4, 'Shuangtouren'),
  guardian5: guardian(5, 'Bawanglong'),
  guardian6: guardian(6, 'Zhangyu'),
  reward: ['main'],
  newResult: ['newResult', GROUND, ...figure('newspine/unlimit/uieffect_tubiao')],
  equippedResult: [
    ...['newResult', 'icon/pet', 'icon/equip'],
    ...[GROUND, ...figure('newspine/unlimit/uieffect_tubiao')],
  ],
  wordDetail: ['wordDetail', 'wordExport'],
  studyEntry: ['studyEntry'],
  wordCard: ['myword', 'newWordGame'],
} satisfies Record<string, readonly string[]>;

/**
 * Every name that either table knows, the sources of the mini games included, so `race` and
 * `home101` both fit. This works because the tables are checked with `satisfies`, which keeps
 * their keys; an annotation as `Record<string, …>` would let any text pass. Numbered sets end at
 * 6, so `island7` is refused. A name should stand in one table only: the union would merge a
 * double one without a word.
 */
export type SetName = keyof typeof LISTED_SETS | keyof typeof FOLDERS_OF_SETS;
