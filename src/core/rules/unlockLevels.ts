/*
 * Answers from a fixed table which player level a module needs; comparing it with the player's own
 * level is left to the caller.
 */
import { ModuleEnum } from '../PbConst';

const UNLOCK_LEVELS: Record<number, number> = {
  [ModuleEnum.SYS_MOUDLE_PROPOSAL]: 1,
  [ModuleEnum.SYS_MOUDLE_FINGER]: 3,
  [ModuleEnum.SYS_MOUDLE_WEEKTASK]: 4,
  [ModuleEnum.SYS_MOUDLE_MEMO]: 5,
  [ModuleEnum.SYS_MOUDLE_RANK]: 7,
  [ModuleEnum.SYS_MOUDLE_ACH]: 8,
  [ModuleEnum.SYS_MOUDLE_PETFRIEND]: 9,
  [ModuleEnum.SYS_MOUDLE_GRAMMAR]: 11,
  [ModuleEnum.SYS_MOUDLE_PHC]: 11,
  [ModuleEnum.SYS_MOUDLE_SYNCH]: 12,
  [ModuleEnum.SYS_MOUDLE_WRODTOTAL]: 14,
  [ModuleEnum.SYS_MOUDLE_WORLDBOSS]: 15,
  [ModuleEnum.SYS_MOUDLE_PK]: 16,
  [ModuleEnum.SYS_MOUDLE_CARDGAME]: 17,
};

/**
 * The id "7" finds the same row as 7; an id without a row gives 0, not undefined.
 */
export const unlockLevels = {
  /** The player level that opens a part of the game. */
  getModuleUnlockLevel: (moduleId: number | string) => UNLOCK_LEVELS[Number(moduleId)] ?? 0,
};
