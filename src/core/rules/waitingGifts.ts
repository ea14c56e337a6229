import type { Achievements, GrowthTask, WeekTasks } from '../serverRecords';
import type { Player } from '../state/Player';
import { GrowthState } from './growthState';

/** The state of an achievement whose gift can be taken. */
const REACHED = 1;

/** A task of the week can be claimed, or one of its chests opened. */
const ofWeek = ({ Tasks, Boxs, LiveNum }: WeekTasks) =>
  Object.values(Tasks).some(({ Finish, Take }) => Finish && !Take) ||
  Object.values(Boxs).some(({ NeedLiveNum, Take }) => NeedLiveNum <= LiveNum && !Take);

const ofGrowth = (tasks: GrowthTask[]) => tasks.some(({ Status }) => Status === GrowthState.Done);

const ofAchievements = ({ RecStatusList }: Achievements) =>
  RecStatusList.some(({ Status }) => Status === REACHED);

/** Where something waits that the player has earned and not taken yet. */
export const waitingGifts = ({
  weekTask,
  newbieTask,
  achievements,
}: Pick<Player, 'weekTask' | 'newbieTask' | 'achievements'>) => ({
  week: !!weekTask && ofWeek(weekTask),
  growth: !!newbieTask && ofGrowth(newbieTask.Tasks),
  achievements: !!achievements && ofAchievements(achievements),
});
