import type { GrowthTask, WeekTasks } from '../serverRecords';

/** The state of a growth task whose gift can be taken. */
export const GROWTH_DONE = 1000;
/** The state of an achievement whose gift can be taken. */
const REACHED = 1;

/** A task of the week can be claimed, or one of its chests opened. */
export const weekGiftWaits = ({ Tasks, Boxs, LiveNum }: WeekTasks) =>
  Object.values(Tasks).some(({ Finish, Take }) => Finish && !Take) ||
  Object.values(Boxs).some(({ NeedLiveNum, Take }) => NeedLiveNum <= LiveNum && !Take);

export const growthGiftWaits = (tasks: readonly GrowthTask[] = []) =>
  tasks.some(({ Status }) => Status === GROWTH_DONE);

export const achievementGiftWaits = (told?: { RecStatusList: readonly { Status: number }[] }) =>
  !!told?.RecStatusList.some(({ Status }) => Status === REACHED);
