/*
 * Holds a table of guide tasks and works out how a player stands with each. A task's state isn't
 * stored as a whole: its condition is tested against the player on every call, and only the ids in
 * `grown` are remembered as paid. `growthTask` joins both into the record that `growthTasks` lists
 * and `canClaim` judges. Nothing here pays a reward or changes the player.
 */
import { goods } from '../../content/tables/goods';
import { ModuleEnum as Module, PropTypeEnum } from '../../src/core/PbConst';
import type { Reward } from '../../src/core/reward';
import { GrowthState } from '../../src/core/rules/growthState';
import { unlockLevels } from '../../src/core/rules/unlockLevels';
import { WordMode, wordModes } from '../../src/core/rules/wordMode';
import type { GrowthTask } from '../../src/core/serverRecords';
import { courseNames } from '../../src/core/tables/courseNames';
import type { Player } from '../player/Player';
import { remembered } from './raffle';

/** Leads a player to one part of the game. */
interface Step {
  title: string;
  goal: string;
  /**
   * Runs whenever the task is looked up, so it must only read the player.
   */
  isDone: (player: Player) => boolean;
  module: number;
  reward: Reward;
}

/**
 * `more` is spread last, so a Coin or Exp in it would replace the ones before. coins(800,
 * prop(10)) gives 800 coins, 10 Exp and one prop 10.
 */
const coins = (Coin: number, more: Reward = {}): Reward => ({ Coin, Exp: 10, ...more });
const prop = (PropID: number, Change = 1) => ({ Props: [{ PropID, Change }] });

/**
 * A `module` of -1 marks a task that names no part of the game.
 */
const step = (title: string, goal: string, isDone: Step['isDone'], reward: Reward, module = -1): Step => ({
  title,
  goal,
  isDone,
  reward,
  module,
});

/** A part of the game that opens with the player's level. */
function opening(title: string, module: number, reward: Reward) {
  // Read once, while the table is built, so the goal's text and its condition share the same
  // number.
  const level = unlockLevels.getModuleUnlockLevel(module);
  return step(title, `等级达到${level}级`, (player) => player.level >= level, reward, module);
}

/**
 * Modes are kept as text, hence the template string: the bare number would not be found. One pass
 * in any entry is enough.
 */
const hasPassed =
  (mode: WordMode): Step['isDone'] =>
  ({ passes }) =>
    Object.values(passes).some((modes) => modes.includes(`${mode}`));

function exercise(mode: WordMode, reward: Reward) {
  const { name } = wordModes[mode];
  return step(name, `通过1次${name}`, hasPassed(mode), reward);
}

/**
 * Counts different pieces by their ids, not how many of each. With FIRST_CLOTHES at 8, the ninth
 * piece fulfils task 10.
 */
const clothes = ({ props }: Player) =>
  Object.keys(props).filter((id) => goods[Number(id)]?.ModuleId === PropTypeEnum.Dress).length;
/** A role comes with so many pieces. */
const FIRST_CLOTHES = 8;

/** The growth guide, by the id of its tasks. */
const STEPS: Record<number, Step> = {
  1: step('冒险开始', '等级达到2级', ({ level }) => level >= 2, coins(500)),
  2: exercise(WordMode.Meaning, coins(500)),
  3: exercise(WordMode.Copy, coins(500)),
  4: exercise(WordMode.Compose, coins(800)),
  5: exercise(WordMode.Reading, coins(800)),
  6: step('怪物卡片', '收集3张怪物卡片', ({ cards }) => cards.length >= 3, coins(800)),
  7: opening(courseNames.typing, Module.SYS_MOUDLE_FINGER, coins(500)),
  8: step('每周任务', '领取1次任务奖励', ({ week }) => !!week.hasPaid, coins(800, prop(999, 50))),
  9: step('复习规划', '复习10个单词', ({ raffle }) => remembered(raffle) >= 10, coins(800, prop(10))),
  10: step('我的新衣', '得到1件新衣服', (player) => clothes(player) > FIRST_CLOTHES, coins(800)),
  11: opening('排行榜', Module.SYS_MOUDLE_RANK, coins(500)),
  12: step('成就勋章', '领取1个成就奖励', ({ achieved }) => achieved.length > 0, coins(500, { Diamond: 20 })),
  13: step('冒险家', '冒险家等级达到2级', ({ roleLevel }) => roleLevel >= 2, coins(1000, { Diamond: 20 })),
  14: step(
    '精灵伙伴',
    '精灵亲密度达到2级',
    ({ pets }) => (pets[0]?.Closeness ?? 1) >= 2,
    coins(500, prop(2003)),
  ),
  15: step(
    '我的小屋',
    '给钻石树浇1次水',
    ({ home }) => home.tree.watered > 0 || home.tree.level > 1,
    coins(800, prop(30)),
  ),
  16: opening(courseNames.spelling, Module.SYS_MOUDLE_PHC, coins(800)),
  17: step('教材单词', '通过1个教材单元', ({ shelf }) => Object.keys(shelf.passes).length > 0, coins(800)),
  18: step('说说心愿', '等级达到4级', ({ level }) => level >= 4, coins(500)),
  19: step('交个朋友', '拥有1位好友', ({ friends }) => friends.length > 0, coins(800)),
  20: step('分类训练', '完成1次分类训练', ({ drills }) => Object.keys(drills).length > 0, coins(800)),
  21: opening('挑战BOSS', Module.SYS_MOUDLE_WORLDBOSS, coins(1000, { Diamond: 20 })),
  22: step('冒险高手', '等级达到16级', ({ level }) => level >= 16, coins(1000, { Diamond: 20 })),
  23: step(
    '精灵进化',
    '精灵进化1次',
    ({ pets }) => (pets[0]?.PetLevel ?? 1) >= 2,
    coins(2000, { Diamond: 50 }),
  ),
  24: opening('词牌大作战', Module.SYS_MOUDLE_CARDGAME, coins(1000, { Diamond: 20 })),
  25: opening(courseNames.grammar, Module.SYS_MOUDLE_GRAMMAR, coins(800)),
};

export function growthTask(player: Player, id: number): GrowthTask | undefined {
  // An id that the table doesn't have gives undefined, which `canClaim` takes as a no.
  const found = STEPS[id];
  if (!found) return;
  const { title, goal, isDone, reward, module } = found;
  const { Open, Done, Paid } = GrowthState;
  // Paid is asked first, so a task stays paid even when its condition no longer holds, as when the
  // only friend is gone after task 19.
  const Status = player.grown.includes(id) ? Paid : isDone(player) ? Done : Open;
  // `Awards` is the table's own object, shared by all players: copy it before changing anything in
  // it.
  return { Id: id, Title: title, Cond: goal, Status, Awards: reward, ModuleId: module };
}

export const growthTasks = (player: Player) => ({
  Tasks: Object.keys(STEPS).map((id) => growthTask(player, Number(id)) as GrowthTask),
});

/**
 * Open and paid tasks are both refused. A second claim fails only once the id is in `grown`, which
 * is left to the caller.
 */
export const canClaim = (task?: GrowthTask): task is GrowthTask => task?.Status === GrowthState.Done;
