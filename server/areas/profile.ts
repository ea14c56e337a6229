/*
 * Tells what is known of a player and lets players change their name, role level and shown medals.
 * The profile entry works for the own account and for others, and decides by ownership and
 * friendship how much it reveals. The changing entries act on the session's own player and follow
 * one pattern: refuse first, then charge if there is a price, and only then write the new value.
 */
import { islands } from '../../content/words/lessonFiles';
import { levelCount } from '../../content/words/levels';
import { PropEnum } from '../../src/core/PbConst';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { WordMode } from '../../src/core/rules/wordMode';
import { adventurerLevels } from '../../src/core/tables/adventurerLevels';
import { prices } from '../../src/core/tables/prices';
import { areFriends } from '../player/friends';
import { changeMoney, changeProps } from '../player/gains';
import { thisMonth } from '../player/limits';
import { timeStudied } from '../player/pace';
import { sendPrivileges } from '../player/privileges';
import { publicInfoOf, userInfoOf } from '../player/tell';
import { daysInARow } from '../player/week';
import { medalsOf } from '../rules/achievements';
import { MINUTE_MS } from '../rules/day';
import { playerNameFault } from '../rules/playerName';
import { countKnown } from '../rules/progress';
import { typingStars } from '../rules/typing';
import { daysOfWeek } from '../rules/week';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import { lastBoss } from '../worldBoss/question';

/**
 * Added up once at load, with one card for each level: islands of 10 and 12 levels would give 22.
 */
const ALL_CARDS = islands.reduce((sum, island) => sum + levelCount(island), 0);
const MOST_SHOWN = 5;

/** What everybody may know of a player. */
export const profile = {
  /** A profile: the own one, or that of anybody else. */
  'Account.Info'(session, { AccountId }, { accounts }) {
    // Without an AccountId, or with 0, the own account is meant.
    const account = AccountId ? accounts.named(Number(AccountId)) : session.account;
    const { player } = account;
    // Compares the account objects, not their ids, so it relies on accounts.named handing out the
    // same object that the session holds.
    const isOwn = account === session.account;
    // Serves both as the count of words and for the rank: with 4 players above this number,
    // RankNum is 5.
    const words = countKnown(player.passes, WordMode.Compose);
    // When a child sits at the game is nothing for strangers.
    const isClose = isOwn || areFriends(account, session.account);
    // For strangers the list of days is empty, which leaves WeekDayTimeReport empty too; StudyTime
    // and ContinuousLogin are left out altogether.
    const days = isClose ? daysOfWeek(session.now()) : [];
    // A day without an entry counts as 0. Times are rounded, so 90000 ms, one and a half minutes,
    // are told as 2.
    const minutes = (ms = 0) => Math.round(ms / MINUTE_MS);
    return {
      UserInfo: isOwn ? userInfoOf(account, session.now()) : publicInfoOf(account),
      RankNum: 1 + accounts.ranking('words').above(words),
      StudyWord: words,
      PassedNum: player.cards.length,
      TotalPassedNum: ALL_CARDS,
      CurrentlyWorldBoss: lastBoss(player),
      WordNums: {
        GameMode1Num: words,
        GameMode2Num: countKnown(player.passes, WordMode.Dictation),
        TotalStudyNum: countKnown(player.passes, WordMode.Study),
        MemoNum: Object.keys(player.review).length,
      },
      WeekDayTimeReport: days.map((Day) => ({ Day, TotalTime: minutes(player.studied[Day]) })),
      StudyUpFinger: typingStars(player.typing),
      StudyUpSymbol: Object.values(player.said.symbols).filter((score) => score >= GOOD_ENOUGH).length,
      StudyUpCourse: Object.keys(player.course.stars).length,
      TotalSpeechNum: player.timesRead,
      ...(isClose && {
        StudyTime: minutes(timeStudied(player)),
        ContinuousLogin: daysInARow(player, session.now()),
      }),
    };
  },

  'Account.EditRealName'(session, { RealName }) {
    const month = thisMonth(session.player, session.now());
    // Trimmed before it is checked, so the name that is tested is also the one that is stored.
    const name = RealName.trim();
    if (month.times >= prices.name.aMonth) throw new Refusal('本月改名次数已用完');
    const fault = playerNameFault(name);
    if (fault) throw new Refusal(fault);
    // If the charge throws, the old name stays and the change isn't counted for the month.
    changeMoney(session, 0, -prices.name.diamonds);
    session.player.name = name;
    month.times++;
    return { Data: { RealName: name }, EditRealNameNum: month.times };
  },

  'Account.UpgradeRoleLevel'(session) {
    const { player } = session;
    // The row of the next level holds its price; no row means there is nothing above the present
    // level.
    const next = adventurerLevels[player.roleLevel + 1];
    if (!next) throw new Refusal('已经是最高等级了');
    // The price is paid in a prop instead of money, and the level rises only after it has been
    // taken.
    changeProps(session, [{ PropID: PropEnum.Prop999, Change: -next.price }]);
    player.roleLevel++;
    // Has to follow the increase, so that privileges are told for the new level.
    sendPrivileges(session);
    session.pushAfterwards('MyFriend.RecMessage', {});
    return { Data: { RoleLevel: player.roleLevel } };
  },

  'Account.UpdateMedalSet'({ player }, { MedalSet }) {
    // Drops empty parts and duplicates: "3,3,,5" becomes 3 and 5, so a repeated medal doesn't
    // count twice towards MOST_SHOWN.
    const chosen = [...new Set(MedalSet.split(',').filter(Boolean).map(Number))];
    const own = medalsOf(player);
    if (chosen.length > MOST_SHOWN || !chosen.every((medal) => own.includes(medal)))
      throw new Refusal('只能展示自己的5枚勋章');
    player.medalSet = chosen.join();
    return { Data: player.medalSet };
  },
} satisfies Answers<'profile'>;
