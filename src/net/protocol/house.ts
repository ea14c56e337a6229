import { unused } from './schema';

export const house = {
  MySpace_Info: unused('MySpace.Info'),
  MySpace_Water: unused('MySpace.Water'),
  MySpace_OpenMine: unused('MySpace.OpenMine'),
  MySpace_RecMineAwards: unused('MySpace.RecMineAwards'),
  MySpace_GetStealWords: unused('MySpace.GetStealWords'),
  MySpace_RecStealAward: unused('MySpace.RecStealAward'),
  MySpace_EventLogs: unused('MySpace.EventLogs'),
  MySpace_MineResolve: unused('MySpace.MineResolve'),
  MySpace_Mining: unused('MySpace.Mining'),
  MySpace_Hunt: unused('MySpace.Hunt'),
  MySpace_HouseUp: unused('MySpace.HouseUp'),
  MySpace_MineUp: unused('MySpace.MineUp'),
  MySpace_TreeUp: unused('MySpace.TreeUp'),
};
