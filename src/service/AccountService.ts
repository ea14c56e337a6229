/*
 * Builds the account service from ten protocol tables and a table of handlers that copy answers
 * into GameData. The handlers bear the names of the calls; the first argument is the answer, and
 * those that need what was asked take it from the second. A login runs from greet through
 * accountInitRequest into its handler, which stores the player, sets the timer for the next day
 * and then tells the others. Messages go out after the state is written, so that listeners read
 * the new values.
 */
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { GrowthState } from '../core/rules/growthState';
import { leftOfDay } from '../core/serverNow';
import { assign } from '../engine/assign';
import { wallClock } from '../engine/time/clock';
import { GRANTED, REFUSED, refuse } from '../net/answers';
import { MessageManager } from '../net/MessageManager';
import { PbSocket } from '../net/PbSocket';
import { account } from '../net/protocol/account';
import { eyeBreak } from '../net/protocol/eyeBreak';
import { feedback } from '../net/protocol/feedback';
import { growth } from '../net/protocol/growth';
import { leaderboards } from '../net/protocol/leaderboards';
import { onlineAward } from '../net/protocol/onlineAward';
import { profile } from '../net/protocol/profile';
import { raffle } from '../net/protocol/raffle';
import { startOver } from '../net/protocol/startOver';
import { story } from '../net/protocol/story';
import { shell } from '../net/shell';
import { TestDis } from '../net/TestDis';
import { changeKnown } from './knownPlayers';
import { storeGrowth, storeLogin, storeProfile } from './playerRecords';
import { service } from './service';

/** Says that this client reads encrypted answers. */
const VERSION = '3.9.13';
/** This long after midnight it's the new day on the server, too. */
const NO_DOUBT = 10_000;

/** Only a record that names each task with its state can be complete; a list of tasks keeps being asked for. */
const isComplete = (tasks?: object | null) =>
  Object.values(tasks ?? {}).every((state) => Number(state) === GrowthState.Done);

/** Without a list, the game state makes the first pet of the role. */
function firstPet() {
  // The list has to be cleared first, for getPetModule makes a pet only when there is none; its
  // result isn't needed.
  GameData.petModuleList = undefined;
  GameData.getPetModule();
}

/** Counts of a day, a week or a month begin anew. Without a connection the next one tells them. */
function greetNewDay() {
  // The login is asked for again, as its answer brings the fresh counts.
  if (PbSocket.getStatus()) shell.greet(GameData.MEMBER_TOKEN);
}

/**
 * Shared by the answer for another account and by accountInfoRequest; the message goes out only if
 * storeProfile returns a truthy result.
 */
function tellProfile(told: Parameters<typeof storeProfile>[0]) {
  if (storeProfile(told)) MessageManager.sendMessage('ACCOUNT_INFO_RESPONSE_MSG');
}

/** The player's account: login, role, profile, rewards, prize draw, settings and reports. */
export class AccountService extends service(
  {
    ...account,
    ...profile,
    ...startOver,
    ...growth,
    ...onlineAward,
    ...eyeBreak,
    ...story,
    ...raffle,
    ...leaderboards,
    ...feedback,
  },
  {
    accountInitRequest({ Data: login }) {
      if (!login?.User) return;
      storeLogin(login);
      // If leftOfDay gives 3,600,000, the greeting comes after 3,610,000. Each login answer with a
      // ServerTime sets the timer, and one without it sets none.
      if (login.ServerTime) wallClock.after(leftOfDay() + NO_DOUBT, greetNewDay, greetNewDay);
      MessageManager.sendMessage('ACCOUNT_INIT_RESPONSE_MSG');
    },
    accountTaskRequest({ Code, Task }) {
      // A refused answer leaves the tasks of the last good one in place.
      if (Code === GRANTED) GameData.accountTaskInfoModule = ModuleFactory.getAccountTaskInfoModule(Task);
    },
    accountStudyWord(reply) {
      if (reply.Code === GRANTED) GameData.accountStudyWordInfoModule = reply;
    },
    dayTimeGetWeekDayTimeRequest({ Code, Data, ResetFlag }) {
      if (Code !== GRANTED) return;
      GameData.dayTimeGetWeekDayTimeInfoModule = Data;
      // The flag may be missing or a number; GameData holds a plain boolean.
      GameData.resetFlag = !!ResetFlag;
    },
    accountRoleRequest(reply) {
      const { Data } = reply;
      // The role is taken from the answer, so without data there is nothing to store and no pet is
      // made.
      if (!Data) return refuse(reply);
      GameData.userInfoModule.roleId = Data.RoleId;
      GameData.DressUp = Data.DressUp;
      firstPet();
    },
    accountChangeRoleRequest({ Data }, { RoleId }) {
      // The answer doesn't have to repeat the role: the one that was asked for becomes both role
      // and model. The clothes change only if data came along.
      assign(GameData.userInfoModule, { roleId: RoleId, modelId: RoleId });
      if (Data) GameData.DressUp = Data.DressUp;
    },
    accountIdInfo: tellProfile,

    moneyChange({ Data }) {
      const change = ModuleFactory.getMoneyChange(Data);
      const player = GameData.userInfoModule;
      if (!change || !player) return;
      player.diamond = change.totalDiamond;
      player.coin = change.totalCoin;
      // A message without TotalStone keeps the stones as they are, while a total of 0 is stored,
      // because ?? passes over null and undefined only.
      if (player.extend) player.extend.Stone = Data?.TotalStone ?? player.extend.Stone;
      MessageManager.sendMessage('COIN_DIAMOND_RESPONSE_MSG');
    },
    accountAddExp({ Data: growth }) {
      // A missing growth is reported as REFUSED instead of being stored as an empty one.
      if (!growth) return REFUSED;
      storeGrowth(growth);
    },
    accountAddCe({ Data: change }) {
      GameData.addCeData = change;
      // The comparison is also false for a missing AddCe, so only a real gain updates ce and is
      // announced; addCeData has been replaced by then in any case.
      if (!change || !(change.AddCe > 0)) return;
      if (GameData.accountInfoModule) GameData.accountInfoModule.ce = change.CurrentCe;
      MessageManager.sendMessage('Update_Ce');
      if (!GameData.inBattle) shell.tip(`战力+${change.AddCe}`);
    },
    accountStaminaChange({ Data: change }) {
      if (!change) return REFUSED;
      // CurrentStamina is the new level, not the difference, so it replaces the old one.
      if (GameData.StaminaRecovery) GameData.StaminaRecovery.Stamina = change.CurrentStamina;
    },

    accountNewbieTask({ Code, NewbieTask }) {
      if (Code !== 200) return;
      GameData.newbieTask = NewbieTask ?? undefined;
      // A missing or null record has no task that isn't done and therefore counts as complete; one
      // state other than Done makes it false.
      GameData.newbieComplete = isComplete(NewbieTask);
    },
    newbieTaskReward(_, { TaskId }) {
      // The answer isn't needed to find the task: its Id is the one that was asked for. Marking it
      // here spares a new request for the list.
      const task = GameData.newbieTask?.Tasks.find(({ Id }) => Id === TaskId);
      if (task) task.Status = GrowthState.Paid;
    },
    accountMainTaskUpdate({ Data: changed }) {
      const tasks = GameData.newbieTask?.Tasks ?? [];
      const place = tasks.findIndex((task) => task.Id === changed?.Id);
      // The record is replaced in the existing array, so whoever holds that array sees the change.
      // A task that isn't in the list is not added.
      if (changed && place >= 0) tasks[place] = changed;
    },

    RaffleInfo({ Data: raffle }) {
      const extend = GameData.userInfoModule?.extend;
      if (!extend || !raffle) return;
      // Number and data belong to one raffle and are replaced together.
      extend.RaffleNum = raffle.RaffleNum;
      extend.RaffleData = raffle.RaffleData;
    },
    Raffle(reply) {
      const extend = GameData.userInfoModule?.extend;
      // Stored before the refusal is looked at, so that a refused draw still corrects the number
      // that is left.
      if (extend && reply.RaffleNum !== undefined) extend.RaffleNum = reply.RaffleNum;
      if (reply.Code !== GRANTED) return refuse(reply);
    },
    RecVideoAward({ Code }, { AwardId }) {
      const { ExtendData } = GameData;
      if (!ExtendData || Code !== GRANTED) return;
      // The ids form one string with commas: '3,5' and 7 give '3,5,7'. Filtering drops a missing
      // list, so the first id 7 gives '7' and no leading comma.
      ExtendData.RecAwardIds = [ExtendData.RecAwardIds, AwardId].filter(Boolean).join(',');
    },
    // An answer that doesn't name the state moves it on by one, from 2 to 3; a state that is told
    // wins.
    onlineAwardRec({ OnlineAwardState = GameData.OnlineAwardState + 1 }) {
      GameData.OnlineAwardState = OnlineAwardState;
      TestDis.Emit('update_onlineRec');
    },
    accountEidt({ Data, EditRealNameNum }, { RealName }) {
      // The name in the answer goes before the one that was asked for, as the two may differ.
      const nickName = Data?.RealName ?? RealName;
      GameData.accountInfoModule.realName = nickName;
      changeKnown(GameData.LOGIN_TOKEN, { nickName });
      const { extend } = GameData.userInfoModule;
      // Without a count from the server this change is added to the known one: 2 becomes 3, and an
      // unknown count becomes 1.
      if (extend) extend.EditRealNameNum = EditRealNameNum ?? (extend.EditRealNameNum ?? 0) + 1;
    },
    upgradeRoleLevel({ Data }) {
      // The level is stored before Update_Risk goes out, so its listeners can read it.
      GameData.accountInfoModule.roleLevel = Data.RoleLevel;
      TestDis.Emit('Update_Risk');
    },
    UpdateMedalSet({ Data }) {
      const extend = GameData.userInfoModule?.extend;
      // Without an extend nothing is stored, but Update_MedalList is sent all the same.
      if (extend) extend.MedalSet = Data ?? '';
      MessageManager.sendMessage('Update_MedalList');
    },
  },
) {
  /** Greets the server after each opening of the connection; the transport asks for it. */
  greet(MemberToken: string) {
    // The version is left undefined unless IS_DECRYPT is set, since sending it is what announces
    // that encrypted answers can be read.
    this.accountInitRequest(this, { MemberToken, Version: GameData.IS_DECRYPT ? VERSION : undefined });
  }

  /** Refreshes the own profile. */
  async accountInfoRequest() {
    // A missing, zero or empty id is sent as undefined, so the request names no account instead of
    // a wrong one.
    const AccountId = GameData.userInfoModule?.accountId || undefined;
    const profile = await this.accountInfo(this, { AccountId });
    // Without an answer the profile that is already stored stays, and no message is sent.
    if (profile) tellProfile(profile);
  }

  /** For taps on buttons. Nobody counts them, so nothing is sent. */
  moniteUpRequest() {}
}
