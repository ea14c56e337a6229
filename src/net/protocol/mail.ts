import { dataEvent, int, op, read } from './schema';

export interface Mail {
  Id: number;
  FromName: string;
  Content: string;
  createtime: string;
  /** JSON text: amounts under "Coin" and "Diamond", else lists of props. */
  Awards: string;
  RecFlag: 0 | 1;
}

/** Letters of the game, with gifts. */
export const mail = {
  sysMsgList: read('SysMsg.List', {}, dataEvent<Mail[]>()),
  sysMsgRecAwards: op('SysMsg.RecAwards', { Id: int }),
};
