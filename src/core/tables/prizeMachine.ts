import { PropEnum } from '../PbConst';

/** The prize machine of the review plan. */
export const prizeMachine = {
  /** Tickets for one draw. */
  draw: 10,
  /** What comes out: parts of monsters, the watering can and the hoe, and seldom the evolution ring. */
  parts: [201, 202, 203, 204, 205, 206, 207],
  tools: [PropEnum.WateringCan, PropEnum.Hoe],
  ring: PropEnum.Ring,
};
