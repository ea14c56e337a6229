import { unused } from './schema';

export const task = {
  Account_CorrectWords: unused('Account.CorrectWords'),
  Account_TaskReward: unused('Account.TaskReward'),
  Account_BoxReward: unused('Account.BoxReward'),
  Account_WeekTask: unused('Account.WeekTask'),
  Account_TaskUpdate: unused('Account.TaskUpdate'),
};
