import { openScreen } from '../app/openScreen';
import { Tool } from '../app/Tool';
import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import { ModuleEnum as Module } from '../core/PbConst';
import type { Screen } from '../engine/screen';
import { screens } from '../engine/stack';
import { TestDis } from '../net/TestDis';
import { openWorldMap } from './openWorldMap';

interface Way {
  open: () => Promise<Screen | undefined>;
  /** The part of the game that must be unlocked for it. */
  module?: number;
  /** The place lies above the screen that led there, which stays open. */
  isAbove?: boolean;
}

/** Pages of the house. */
const [MINE, TREE] = [2, 3];
/** A tab of the tasks. */
const ACHIEVEMENTS = 1;

type Menu = 'ShowMineGuide' | 'ShowTreeMenu';

/**
 * The dialog tells of the landmark. The menu in which the work begins is there when it closes, so a hand points there,
 * after the level that a player may have come for (`rises`).
 */
async function openLandmark(page: number, menu: Menu, rises = false) {
  if (!GameData.MySpace) return;
  TestDis.Emit(menu);
  return openScreen('HouseFunctionShow', page, undefined, rises ? 'rise' : 'leave');
}

/** A player who was led on from the tasks finds them open once, not twice. */
async function openTasks(...tab: [nr?: number]) {
  const before = screens.find('TaskDialog');
  const opened = await openScreen('TaskDialog', ...tab);
  if (opened) before?.close();
  return opened;
}

const openGrammar = () => openScreen('GrammarTrainMainView');

/** Where tasks, achievements and things to get lead, by the name of the place. */
const WAYS = {
  worldMap: { open: openWorldMap },
  review: { open: () => openScreen('ReviewMain') },
  tasks: { open: () => openTasks() },
  mine: { open: () => openLandmark(MINE, 'ShowMineGuide') },
  tree: { open: () => openLandmark(TREE, 'ShowTreeMenu') },
  mineLevel: { open: () => openLandmark(MINE, 'ShowMineGuide', true) },
  treeLevel: { open: () => openLandmark(TREE, 'ShowTreeMenu', true) },
  city: { open: () => openScreen('HouseFunctionShow'), isAbove: true },
  pet: { open: async () => (GameData.petModuleList ? openScreen('PetInfoDialog') : undefined) },
  shop: { open: () => openScreen('ShopDialog'), module: Module.SYS_MOUDLE_SHOP },
  adventurer: { open: () => openScreen('RiskLevelDialog'), isAbove: true },
  profile: { open: () => openScreen('RoleInfoDialog'), isAbove: true },
  friends: { open: () => openScreen('FriendsDialog'), module: Module.SYS_MOUDLE_FRIEND, isAbove: true },
  invite: { open: () => openScreen('ShareGiftDialog'), isAbove: true },
  cards: { open: () => openScreen('CardBookView'), isAbove: true },
  typing: { open: () => openScreen('FingerEnterView'), module: Module.SYS_MOUDLE_FINGER },
  grammar: { open: openGrammar, module: Module.SYS_MOUDLE_GRAMMAR },
  /** Achievements ask for no level, as little as the lessons do. */
  grammarLamps: { open: openGrammar },
  phonics: { open: () => openScreen('NewSpellView'), module: Module.SYS_MOUDLE_PHC },
  books: { open: () => openScreen('MyWordDialog') },
  classes: { open: () => openScreen('WordsTypeDialog'), module: Module.SYS_MOUDLE_WRODTOTAL },
  worldBoss: { open: () => openScreen('WordBossDialog'), module: Module.SYS_MOUDLE_WORLDBOSS },
  cardWar: { open: () => openScreen('CardWarHomeView'), module: Module.SYS_MOUDLE_CARDGAME },
  house: { open: () => openScreen('MyHouseView', GameData.userInfoModule.accountId) },
  closeness: { open: () => openScreen('PetLovelyDialog'), isAbove: true },
  achievements: { open: () => openTasks(ACHIEVEMENTS), isAbove: true },
  ranking: { open: () => openScreen('RankingDialog'), module: Module.SYS_MOUDLE_RANK, isAbove: true },
  wish: { open: () => openScreen('WishDialog'), isAbove: true },
} satisfies Record<string, Way>;

export type WayName = keyof typeof WAYS;

let isOnTheWay = false;

/**
 * Leads there, one way at a time. Gives the new screen when the screen that led there is in its way; nothing when the
 * place isn't open yet.
 */
export async function goTo(name: WayName) {
  if (isOnTheWay) return;
  const { open, module, isAbove }: Way = WAYS[name];
  const level = module === undefined ? 0 : GameDataController.getModuleUnlockLevel(module);
  if (GameData.accountInfoModule?.level < level) {
    Tool.tip(
      module === Module.SYS_MOUDLE_SHOP ? `${level}级解锁商城后才能去购买哦!` : `该功能${level}级才能解锁!`,
    );
    return;
  }
  isOnTheWay = true;
  const opened = await open().finally(() => {
    isOnTheWay = false;
  });
  return isAbove ? undefined : opened;
}

/** Leads there from a screen, which closes when it would be in the way. */
export async function leaveFor(name: WayName, from: { close(): void }) {
  if (await goTo(name)) from.close();
}
