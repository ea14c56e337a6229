import { ModuleEnum } from '../../src/core/PbConst';
import { unlockLevels } from '../../src/core/rules/unlockLevels';
import type { GrowthTask } from '../../src/core/serverRecords';
import type { Session } from '../socket/Session';

const [OPEN, PAID_OUT] = [0, 2000] as const;

/** Parts of the game that open with the player's level, by the id of their task in the growth guide. */
const FEATURES: Record<number, { title: string; module: number }> = {
  7: { title: '指法练习', module: ModuleEnum.SYS_MOUDLE_FINGER },
  11: { title: '排行榜', module: ModuleEnum.SYS_MOUDLE_RANK },
  21: { title: '挑战BOSS', module: ModuleEnum.SYS_MOUDLE_WORLDBOSS },
  24: { title: '词牌大作战', module: ModuleEnum.SYS_MOUDLE_CARDGAME },
};

/** The way to a feature is its own reward. */
function taskOf(id: number, playerLevel: number): GrowthTask {
  const { title, module } = FEATURES[id];
  const level = unlockLevels.getModuleUnlockLevel(module);
  return {
    Id: id,
    Title: title,
    Cond: `等级达到${level}级`,
    Status: playerLevel >= level ? PAID_OUT : OPEN,
    Awards: {},
    ModuleId: module,
  };
}

export const growthOf = (level: number) => ({
  Tasks: Object.keys(FEATURES).map((id) => taskOf(Number(id), level)),
});

/** Tells of what a new level has opened. */
export function tellGrowth(session: Session, levelBefore: number) {
  const before = growthOf(levelBefore).Tasks;
  growthOf(session.player.level).Tasks.forEach((task, i) => {
    if (task.Status !== before[i].Status) session.push('Account.MainTaskUpdate', { Data: task });
  });
}
