import type { Handlers } from '../socket/handlers';
import { account } from './account';
import { achievement } from './achievement';
import { book } from './book';
import { bookUnits } from './bookUnits';
import { cardGame } from './cardGame';
import { courseGame } from './courseGame';
import { craft } from './craft';
import { drill } from './drill';
import { dubbing } from './dubbing';
import { eyeBreak } from './eyeBreak';
import { feedback } from './feedback';
import { friend } from './friend';
import { game } from './game';
import { gifts } from './gifts';
import { grammar } from './grammar';
import { growth } from './growth';
import { house } from './house';
import { leaderboards } from './leaderboards';
import { mail } from './mail';
import { news } from './news';
import { onlineAward } from './onlineAward';
import { paper } from './paper';
import { pet } from './pet';
import { phonicsGroups } from './phonicsGroups';
import { phonicsKids } from './phonicsKids';
import { profile } from './profile';
import { prop } from './prop';
import { raffle } from './raffle';
import { ranking } from './ranking';
import { review } from './review';
import { shop } from './shop';
import { startOver } from './startOver';
import { storyAward } from './storyAward';
import { studyCalendar } from './studyCalendar';
import { task } from './task';
import { typing } from './typing';
import { video } from './video';
import { vocabulary } from './vocabulary';
import { word } from './word';
import { wordGame } from './wordGame';
import { wordLists } from './wordLists';
import { worldBoss } from './worldBoss';

/** Every operation of the protocol has its answer here. */
export const handlers: Required<Handlers> = {
  ...account,
  ...achievement,
  ...book,
  ...bookUnits,
  ...cardGame,
  ...courseGame,
  ...craft,
  ...drill,
  ...dubbing,
  ...eyeBreak,
  ...feedback,
  ...friend,
  ...game,
  ...gifts,
  ...grammar,
  ...growth,
  ...house,
  ...leaderboards,
  ...mail,
  ...news,
  ...onlineAward,
  ...paper,
  ...pet,
  ...phonicsGroups,
  ...phonicsKids,
  ...profile,
  ...prop,
  ...raffle,
  ...ranking,
  ...review,
  ...shop,
  ...startOver,
  ...storyAward,
  ...studyCalendar,
  ...task,
  ...typing,
  ...video,
  ...vocabulary,
  ...word,
  ...wordGame,
  ...wordLists,
  ...worldBoss,
};
