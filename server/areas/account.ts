import { randomBytes } from 'node:crypto';
import { levelCount } from '../../content/words/levels';
import { ModuleEnum } from '../../src/core/PbConst';
import { newPasswordFault, playerNameFault } from '../../src/core/rules/accountRules';
import { GOOD_ENOUGH } from '../../src/core/rules/spokenWell';
import { POINT_MS } from '../../src/core/rules/staminaRecovery';
import { WordMode } from '../../src/core/rules/wordMode';
import { prices } from '../../src/core/tables/prices';
import type { Account } from '../Accounts';
import { unreadOf } from '../player/friends';
import { changeMoney, changeProps, refreshStamina, staminaLimit } from '../player/gains';
import { countInvited } from '../player/invitations';
import { thisMonth, today } from '../player/limits';
import { isClaimable } from '../player/mail';
import { firstClothes, firstPet, followGuide } from '../player/newcomers';
import { sendPrivileges } from '../player/privileges';
import { bagOf, spaceOf, userInfoOf, userOf } from '../player/tell';
import { countDay, daysInARow, weekOfTasks } from '../player/week';
import { dayOf, isoText } from '../rules/day';
import { dayGifts } from '../rules/dayGifts';
import { growthTasks } from '../rules/growthTasks';
import { powerOf } from '../rules/power';
import { countKnown } from '../rules/progress';
import { typingStars } from '../rules/typing';
import { daysOfWeek } from '../rules/week';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { lastBoss } from '../worldBoss/question';
import { hasChest } from './worldBoss';

const ROLES = [101, 102, 103];
const ALL_CARDS = [1, 2, 3, 4, 5, 6].reduce((sum, island) => sum + levelCount(island), 0);
const ALREADY_HELD = 405;

const vocabulary = ({ player }: Account) => countKnown(player.passes, WordMode.Compose);

/** A role comes in its first clothes, which stay in the bag when it wears others. Skins belong to a role, too. */
function dressAs(session: Session, roleId: number) {
  const { player } = session;
  player.dressUp = firstClothes(roleId);
  player.modelId = 0;
  const missing = Object.values(player.dressUp).filter((piece) => !player.props[piece]);
  if (missing.length)
    changeProps(
      session,
      missing.map((PropID) => ({ PropID, Change: 1 })),
    );
}

/** Login, role, profile and name. */
export const account = {
  'Account.Init'(session, _fields, { worldBoss }) {
    const { player, account } = session;
    const { amount, since } = refreshStamina(session);
    countDay(session);
    sendPrivileges(session);
    player.power = powerOf(player);
    return {
      Data: {
        User: userOf(account, session.now()),
        Props: bagOf(player),
        DressUp: player.dressUp,
        MySpace: spaceOf(account, session.now()),
        StaminaRecovery: {
          Stamina: amount,
          StaminaLimit: staminaLimit(session),
          RecoveryTime: isoText(since + POINT_MS),
        },
        BuyStaminaNum: today(session).refills,
        WeekTask: weekOfTasks(session),
        NewbieTask: growthTasks(player),
        Acts: [dayGifts(player.dayGifts, dayOf(session.now()))],
        RedDots: hasChest(session, worldBoss) ? [ModuleEnum.SYS_MOUDLE_WORLDBOSS] : [],
        OnlineAwardState: today(session).onlineAwards,
        MyFriendRedDot: unreadOf(account) + player.mail.filter(isClaimable).length,
        ServerTime: isoText(session.now()),
        StealInfo: [],
        Key: randomBytes(8).toString('hex'),
        PassHistory: player.furthest.join(','),
      },
    };
  },

  'Account.Role'(session, { RoleId }, { accounts }) {
    const { player, account } = session;
    if (!ROLES.includes(RoleId)) throw new Refusal('没有这个角色');
    if (player.roleId) throw new Refusal('已经选择过角色了');
    player.roleId = RoleId;
    dressAs(session, RoleId);
    player.pets = [firstPet(RoleId, session.now())];
    player.power = powerOf(player);
    countInvited(account, accounts);
    return { Data: { RoleId, DressUp: player.dressUp } };
  },

  'Account.ChangeRole'(session, { AccountId, RoleId }) {
    const { player } = session;
    session.mustBeOwn(AccountId);
    if (!ROLES.includes(RoleId)) throw new Refusal('没有这个角色');
    if (player.roleId === RoleId) throw new Refusal('已经是这个角色了', ALREADY_HELD);
    changeMoney(session, -prices.role.coins);
    player.roleId = RoleId;
    dressAs(session, RoleId);
    for (const pet of player.pets) pet.PetModelId = RoleId;
    return { Data: { DressUp: player.dressUp } };
  },

  /** A profile: the own one, or that of anybody else. */
  'Account.Info'(session, { AccountId }, { accounts }) {
    const account = AccountId ? accounts.named(Number(AccountId)) : session.account;
    const { player } = account;
    const words = vocabulary(account);
    const minutes = (ms = 0) => Math.round(ms / 60_000);
    return {
      UserInfo: {
        ...userInfoOf(account, session.now()),
        ...(account === session.account && { AccountName: account.name }),
      },
      RankNum: 1 + accounts.count((other) => vocabulary(other) > words),
      StudyWord: words,
      PassedNum: player.cards.length,
      TotalPassedNum: ALL_CARDS,
      StudyTime: minutes(Object.values(player.studied).reduce((sum, ms) => sum + ms, 0)),
      CurrentlyWorldBoss: lastBoss(player),
      WordNums: {
        GameMode1Num: words,
        GameMode2Num: countKnown(player.passes, WordMode.Dictation),
        TotalStudyNum: countKnown(player.passes, WordMode.Study),
        MemoNum: Object.keys(player.review).length,
      },
      WeekDayTimeReport: daysOfWeek(session.now()).map((Day) => ({
        Day,
        TotalTime: minutes(player.studied[Day]),
      })),
      StudyUpFinger: typingStars(player.typing),
      StudyUpSymbol: Object.values(player.said.symbols).filter((score) => score >= GOOD_ENOUGH).length,
      StudyUpCourse: Object.keys(player.course.stars).length,
      TotalSpeechNum: player.timesRead,
      ContinuousLogin: daysInARow(player, session.now()),
    };
  },

  'Account.Step'({ player, now }, { Step }) {
    followGuide(player, Math.min(Math.max(Step, 0), 9999), now());
    return {};
  },

  'Account.EditRealName'(session, { RealName }) {
    const month = thisMonth(session.player, session.now());
    const name = RealName.trim();
    if (month.times >= prices.name.aMonth) throw new Refusal('本月改名次数已用完');
    const fault = playerNameFault(name);
    if (fault) throw new Refusal(fault);
    changeMoney(session, 0, -prices.name.diamonds);
    session.player.name = name;
    month.times++;
    return { Data: { RealName: name }, EditRealNameNum: month.times };
  },

  async 'Account.ResetPwd'({ account }, { LoginPwd }, { accounts }) {
    const fault = newPasswordFault(LoginPwd);
    if (fault) throw new Refusal(fault);
    await accounts.setPassword(account, LoginPwd);
    return {};
  },
} satisfies Handlers;
