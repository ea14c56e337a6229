import { unused } from './schema';

export const achievement = {
  Achieve_Info: unused('Achieve.Info'),
  Achieve_RecAwards: unused('Achieve.RecAwards'),
  Achieve_Change: unused('Achieve.Change'),
  Achieve_Mission: unused('Achieve.Mission'),
  Ach_Info: unused('Ach.Info'),
  Ach_RecAwards: unused('Ach.RecAwards'),
};
