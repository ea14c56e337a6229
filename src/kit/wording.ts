/** What the buttons under results say. */
export const AGAIN = '再来一次';
export const LEAVE = '返回';
/** Leads back to where the next words wait. A result of learning with a single button has this one. */
export const LEARN_ON = '继续学习';
