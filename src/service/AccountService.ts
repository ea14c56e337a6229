import { GameData } from '../core/GameData';
import type { Request } from '../net/protocol';
import { AccountAnswers } from './AccountAnswers';
import { type Done, type DoneData, type DoneMaybe, type Failed, withData } from './Service';

/** Says that this client reads encrypted answers. */
const VERSION = '3.9.13';

/** The player's account: login, role, profile, rewards, prize draw, settings and reports. */
export class AccountService extends AccountAnswers {
  /** Greets the server after each opening of the connection; the transport asks for it. */
  accountInitRequest(MemberToken: string) {
    this.request('Account_Init', { MemberToken, Version: GameData.IS_DECRYPT ? VERSION : undefined });
  }

  /** The first choice of a role. */
  accountRoleRequest(RoleId: number, failed?: Failed) {
    this.request('Account_Role', { RoleId }, failed);
  }

  accountChangeRoleRequest(AccountId: number, RoleId: number, failed?: Failed) {
    this.request('Account_ChangeRole', { AccountId, RoleId }, failed);
  }

  /** Looks a player up, by id or by what was typed; an unknown one comes without `UserInfo`. */
  accountInfo(AccountId: number | string, done: Done<'Account_Info'>, failed?: Failed) {
    this.call('Account_Info', { AccountId }, done, failed);
  }

  /** Refreshes the own profile. */
  accountInfoRequest() {
    this.request('Account_Info', { AccountId: GameData.userInfoModule?.accountId || undefined });
  }

  /** Reports a step of the newbie guide. */
  accountStepRequest(Step: number) {
    this.request('Account_Step', { Step });
  }

  GuideReset(failed?: Failed) {
    this.request('Account_GuideReset', {}, failed);
  }

  accountNewbieTask() {
    this.request('Account_NewbieTask', {});
  }

  newbieTaskReward(TaskId: number, failed?: Failed) {
    this.request('Account_NewbieTaskReward', { TaskId }, failed);
  }

  /** Claims what the time online has earned. */
  onlineAwardRec(done: Done<'OnlineAward_Rec'>, failed?: Failed) {
    this.call('OnlineAward_Rec', {}, done, failed);
  }

  /** Asks for the next reward of the time online. */
  onlineAwardGet(failed?: Failed) {
    this.request('OnlineAward_Get', {}, failed);
  }

  accountRewardList(failed?: Failed) {
    this.request('Account_RewardList', {}, failed);
  }

  /** Claims the reward of the eye-care break. */
  LockedAwards(done?: DoneMaybe<'Account_LockedAwards'>, failed?: Failed) {
    this.call('Account_LockedAwards', {}, withData(done), failed);
  }

  RecVideoAward(AwardId: string, done: Done<'Account_RecVideoAward'>, failed?: Failed) {
    this.call('Account_RecVideoAward', { AwardId }, done, failed);
  }

  addCoin(Coin: number, done: Done<'Account_AddCoin'>, failed?: Failed) {
    this.ask('Account_AddCoin', { Coin }, done, failed);
  }

  /** Refreshes tickets and milestones of the prize draw. */
  RaffleInfo(done?: DoneMaybe<'Account_RaffleInfo'>, failed?: Failed) {
    this.call('Account_RaffleInfo', {}, withData(done), failed);
  }

  /** Draws with so many tickets; a refused draw brings no prizes. */
  Raffle(RaffleNum: number, done: DoneMaybe<'Account_Raffle'>, failed?: Failed) {
    this.call('Account_Raffle', { RaffleNum }, withData(done), failed);
  }

  /** Opens the chest of a milestone. */
  RecRaffleNumAward(RaffleNum: number, done: DoneData<'Account_RecRaffleNumAward'>, failed?: Failed) {
    this.fetch('Account_RecRaffleNumAward', { RaffleNum }, done, failed);
  }

  wordNumRank(failed?: Failed) {
    this.request('Report_WordNumRank', {}, failed);
  }

  ceRank(failed?: Failed) {
    this.request('Report_CeRank', {}, failed);
  }

  gameNumRank(failed?: Failed) {
    this.request('Report_GameNumRank', {}, failed);
  }

  upgradeRoleLevel(failed?: Failed) {
    this.request('Account_UpgradeRoleLevel', {}, failed);
  }

  /** Saves the worn medals: ids joined by commas. */
  UpdateMedalSet(MedalSet: string, failed?: Failed) {
    this.request('Account_UpdateMedalSet', { MedalSet }, failed);
  }

  /** Renames the player. */
  accountEidt(RealName: string, done?: Done<'Account_EditRealName'>, failed?: Failed) {
    this.call('Account_EditRealName', { RealName }, done, failed);
  }

  /** Changes the password. */
  accountEditRequest(LoginPwd: string, done: Done<'Account_ResetPwd'>, failed?: Failed) {
    this.call('Account_ResetPwd', { LoginPwd }, done, failed);
  }

  /** Gives a guest account a name and a password. */
  EditAccountPwd(
    AccountName: string,
    LoginPwd: string,
    done: Done<'Account_EditAccountPwd'>,
    failed?: Failed,
  ) {
    this.ask('Account_EditAccountPwd', { AccountName, LoginPwd }, done, failed);
  }

  AccountDel(
    AccountName: string,
    LoginPwd: string,
    Mobile: string,
    Remark: string,
    done: Done<'Account_Del'>,
    failed?: Failed,
  ) {
    this.call('Account_Del', { AccountName, LoginPwd, Mobile, Remark }, done, failed);
  }

  /** Sends a wish or feedback. */
  accountProposalRequest(Content: string, failed?: Failed) {
    this.request('Account_Proposal', { Content }, failed);
  }

  /** How long a word took to spell, in milliseconds. */
  spellTimeUpRequest(spelled: Request<'SpellTime_Up'>) {
    this.request('SpellTime_Up', spelled);
  }

  /** A player's hint that a word's picture, voice or meaning is wrong. */
  moniteBugUpRequest(hint: Request<'Monite_BugUp'>, failed?: Failed) {
    this.request('Monite_BugUp', hint, failed);
  }

  /** The serial number that the speech engine has on this device. */
  moniteChivoxSNUp(AccountId: number, DeviceId: string, ChivoxSN: string) {
    this.request('Monite_ChivoxSNUp', { AccountId, DeviceId, ChivoxSN });
  }

  /** Screens tell of visits and taps here; nothing is counted now. */
  moniteUpRequest(..._visit: (string | number)[]) {}
}
