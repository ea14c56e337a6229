/** What the player reads while the result of a game is on its way, and when it got lost. */
export const SETTLING = '正在结算，请稍候…';
export const NOT_SAVED = '这一次的成绩没有保存下来，请再练习一次。';
