/*
 * Keeps the stars of course lessons, pays for submitted results and gives a medal for a game with
 * all its stars. A submission that beats the stored stars earns a star prize; any other counts as
 * a replay, paid only until today's count is used up.
 */
import type { Reward } from '../../src/core/reward';
import { addExp, pay } from '../player/gains';
import { today } from '../player/limits';
import { countStudy, takeTime } from '../player/pace';
import {
  gameOf,
  hasAllStars,
  isLesson,
  nextFilm,
  PAID_REPLAYS,
  REPLAY,
  starPrize,
} from '../rules/courseStars';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

const MEDAL_COINS = 3000;
/** Nobody comes through the three stages of a lesson sooner. */
const QUICKEST_LESSON = 5000;

function replayPrize(session: Session) {
  const day = today(session);
  const { replays = 0 } = day;
  // Past the limit the prize is empty, but the submission itself still succeeds.
  if (replays >= PAID_REPLAYS) return {};
  day.replays = replays + 1;
  return REPLAY;
}

/**
 * Going from 1 star to 3 pays starPrize(1, 3); 2 stars after 3, or 3 again, is a replay.
 */
const lessonPrize = (session: Session, before: number, now: number): Reward =>
  now > before ? starPrize(before, now) : replayPrize(session);

/** The games of the phonics course: their stars, and a medal for all stars of a game. */
export const miniGames = {
  'CourseGame.List'({ player: { course } }, _fields, { films }) {
    films.soonNeeded(`/assets/videos/course/${nextFilm(course)}.mp4`);
    return {
      Data: Object.entries(course.stars).map(([id, Star]) => ({ CourseId: Number(id), Star })),
      RecMedalIdList: course.medals.map((MedalId) => ({ MedalId })),
      PassedNum: Object.keys(course.stars).length,
    };
  },

  'CourseGame.Submit'(session, { CourseId, GameName, Star, CostTime }) {
    if (!isLesson(CourseId, GameName)) throw new Refusal('没有这节课');
    const { stars } = session.player.course;
    const before = stars[CourseId] ?? 0;
    // A result that came too soon brings no prize and no stars, though its study time is still
    // counted below.
    const isReal = takeTime(session, QUICKEST_LESSON);
    countStudy(session, CostTime);
    const { Exp = 0, ...prize } = isReal ? lessonPrize(session, before, Star) : {};
    // Written after the prize is worked out, which needs the old value. Keeping the higher number
    // means that a poor replay costs no stars and the same gain is not paid again.
    if (isReal) stars[CourseId] = Math.max(before, Star);
    pay(session, prize);
    // The result waits for the experience, whatever that brings.
    addExp(session, Exp);
    return { Data: { ...prize, Exp } };
  },

  'CourseGame.RecAwards'(session, { MedalId }) {
    const { course } = session.player;
    const game = gameOf(MedalId);
    if (!game || !hasAllStars(course, game)) throw new Refusal('集齐这个游戏的所有星星才能领取哦');
    if (course.medals.includes(MedalId)) throw new Refusal('这枚勋章已经领取过了');
    course.medals.push(MedalId);
    pay(session, { Coin: MEDAL_COINS });
    return { Awards: { Coin: MEDAL_COINS, MedalId } };
  },
} satisfies Answers<'miniGames'>;
