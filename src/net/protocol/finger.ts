import { unused } from './schema';

export const finger = {
  Finger_Start: unused('Finger.Start'),
  Finger_Submit: unused('Finger.Submit'),
  Finger_PrizeList: unused('Finger.PrizeList'),
  Finger_ResultUp: unused('Finger.ResultUp'),
  Finger_Result: unused('Finger.Result'),
  Finger_PassSumTime: unused('Finger.PassSumTime'),
  Finger_RecAwards: unused('Finger.RecAwards'),
};
