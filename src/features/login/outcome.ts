/**
 * Tells the player of a network fault, to be tried again later.
 */
export const NO_NETWORK = '网络异常，请稍后重试';
