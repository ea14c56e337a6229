/** What the buttons under every result say. */
export const AGAIN = '再来一次';
/** Stands beside other ways on. Where leaving is the only one, it goes on, and says so. */
export const LEAVE = '返回';
/** Leaves a result for the island, where new words wait. */
export const ADVENTURE = '继续冒险';
/** Leads to where the next words wait. */
export const LEARN_ON = '继续学习';
