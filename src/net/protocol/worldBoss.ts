import { unused } from './schema';

export const worldBoss = {
  WorldBoss_Info: unused('WorldBoss.Info'),
  WorldBoss_Get: unused('WorldBoss.Get'),
  WorldBoss_Submit: unused('WorldBoss.Submit'),
  WorldBoss_RecAwards: unused('WorldBoss.RecAwards'),
};
