/** What the buttons under every result say. */
export const AGAIN = '再来一次';
export const LEAVE = '返回';
/** To new words, where what was played is done. */
export const ADVENTURE = '继续冒险';
