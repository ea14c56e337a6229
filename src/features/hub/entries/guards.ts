import { Tool } from '../../../app/Tool';
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { GuideStep } from '../../../core/guideStep';
import type { ModuleEnum } from '../../../core/PbConst';
import { latch } from './latch';

/** False: the tap opens nothing, and the player has been told why if there is something to tell. */
export interface Guard {
  (): boolean;
  /** The level from which on it lets the player in. */
  level?: () => number;
}

const FAMILY = 1;

const refuse = (text: string) => {
  Tool.tip(text);
  return false;
};

export const notInFamilyEdition: Guard = () => GameData.portType !== FAMILY || refuse('此功能家庭端不可用。');

export const outsideGuide: Guard = () => !GameData.isInGuide;

export const oneAtATime: Guard = () => latch.open;

/** The profile has no place in the first steps of the newbie guide. */
export const guideIsFarEnough: Guard = () => GameData.guideStep >= GuideStep.Coins;

/** Accounts of the makers invite nobody, and nobody invites them. */
export const mayInvite: Guard = () => !GameData.accountInfoModule?.accountName.includes('dgcs');

export const unlocked = (module: (typeof ModuleEnum)[keyof typeof ModuleEnum]): Guard => {
  const level = () => GameDataController.getModuleUnlockLevel(module);
  const allows = () =>
    (GameData.accountInfoModule?.level ?? 0) >= level() || refuse(`该功能${level()}级才能解锁!`);
  return Object.assign(allows, { level });
};
