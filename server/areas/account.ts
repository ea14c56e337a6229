import { randomBytes } from 'node:crypto';
import { ModuleEnum } from '../../src/core/PbConst';
import { easyFault, newPasswordFault } from '../../src/core/rules/accountRules';
import { POINT_MS } from '../../src/core/rules/staminaRecovery';
import { prices } from '../../src/core/tables/prices';
import { passHistory } from '../player/finish';
import { unreadOf } from '../player/friends';
import { changeMoney, changeProps, refreshStamina, staminaLimit } from '../player/gains';
import { countInvited } from '../player/invitations';
import { giftsToday, today } from '../player/limits';
import { newLetters } from '../player/mail';
import { firstClothes, firstPet, followGuide } from '../player/newcomers';
import { sendPrivileges } from '../player/privileges';
import { bagOf, spaceOf, userOf } from '../player/tell';
import { countDay, weekOfTasks } from '../player/week';
import { isoText } from '../rules/day';
import { dayGifts } from '../rules/dayGifts';
import { growthTasks } from '../rules/growthTasks';
import { powerOf } from '../rules/power';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import { waitingChest } from './worldBoss';

const ROLES = [101, 102, 103];
const ALREADY_HELD = 405;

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
  'Account.Init'(session, _fields, { worldBoss, wars }) {
    const { player, account } = session;
    const { amount, since } = refreshStamina(session);
    countDay(session);
    sendPrivileges(session);
    // A new week may bring a letter, too: letters are counted afterwards.
    const chestAt = waitingChest(session, worldBoss);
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
        Acts: [dayGifts(giftsToday(session))],
        RedDots: chestAt ? [ModuleEnum.SYS_MOUDLE_WORLDBOSS] : [],
        OnlineAwardState: today(session).onlineAwards,
        MyFriendRedDot: unreadOf(account) + newLetters(player).length,
        WarId: wars.numberFor(account),
        ServerTime: isoText(session.now()),
        StealInfo: [],
        Key: randomBytes(8).toString('hex'),
        PassHistory: passHistory(session),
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

  'Account.Step'({ player, now }, { Step }) {
    followGuide(player, Math.min(Math.max(Step, 0), 9999), now());
    return {};
  },

  async 'Account.ResetPwd'({ account, memberToken }, { LoginPwd }, { accounts, reach }) {
    const fault = newPasswordFault(LoginPwd) ?? (reach === 'web' ? easyFault(LoginPwd, account.name) : '');
    if (fault) throw new Refusal(fault);
    await accounts.setPassword(account, LoginPwd, memberToken);
    return {};
  },
} satisfies Answers<'account'>;
