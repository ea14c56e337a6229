/** What the buttons under every result say. */
export const AGAIN = '再来一次';
export const LEAVE = '返回';
