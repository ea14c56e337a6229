import type { Handlers } from '../socket/handlers';
import { account } from './account';
import { friend } from './friend';
import { game } from './game';
import { house } from './house';
import { news } from './news';
import { onlineAward } from './onlineAward';
import { prop } from './prop';
import { task } from './task';
import { word } from './word';
import { wordGame } from './wordGame';

/** Every operation that this server answers. */
export const handlers: Handlers = {
  ...account,
  ...friend,
  ...game,
  ...house,
  ...news,
  ...onlineAward,
  ...prop,
  ...task,
  ...word,
  ...wordGame,
};
