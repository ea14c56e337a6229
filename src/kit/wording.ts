/** What the buttons under every result say. */
export const AGAIN = '再来一次';
export const LEAVE = '返回';
/** Leaves a result for the island, where new words wait. */
export const ADVENTURE = '继续冒险';
/** Leads to the textbook that is being learnt, where its next unit waits. */
export const LEARN_ON = '继续学习';
