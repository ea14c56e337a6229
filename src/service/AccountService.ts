import { GameData } from '../core/GameData';
import type { Reward } from '../core/reward';
import type { Raffle } from '../core/serverRecords';
import type { Reply } from '../net/protocol';
import { AccountAnswers } from './AccountAnswers';
import { type Done, type Failed, withData } from './Service';

/** Says that this client reads encrypted answers. */
const VERSION = '3.9.13';

/** The player's account: login, role, profile, rewards, prize draw, settings and reports. */
export class AccountService extends AccountAnswers {
  /** Greets the server after each opening of the connection; the transport asks for it. */
  accountInitRequest(MemberToken: string) {
    this.call('Account_Init', { MemberToken, Version: GameData.IS_DECRYPT ? VERSION : undefined });
  }

  /** The first choice of a role. `failed` hears of a refusal, too, whose text is shown already. */
  accountRoleRequest(RoleId: number, failed?: Failed) {
    const end = ({ Data, Msg }: Reply<'Account_Role'>) => {
      if (!Data) failed?.(Msg ?? '');
    };
    this.call('Account_Role', { RoleId }, end, failed);
  }

  accountChangeRoleRequest(AccountId: number, RoleId: number) {
    this.call('Account_ChangeRole', { AccountId, RoleId });
  }

  /** Looks a player up, by id or by what was typed; an unknown one comes without `UserInfo`. */
  accountInfo(AccountId: number | string, done?: Done<'Account_Info'>, failed?: Failed) {
    this.call('Account_Info', { AccountId }, done, failed);
  }

  /** Refreshes the own profile. */
  accountInfoRequest() {
    this.call('Account_Info', { AccountId: GameData.userInfoModule?.accountId || undefined });
  }

  /** Reports a step of the newbie guide. */
  accountStepRequest(Step: number) {
    this.call('Account_Step', { Step });
  }

  GuideReset() {
    this.call('Account_GuideReset', {});
  }

  accountNewbieTask() {
    this.call('Account_NewbieTask', {});
  }

  newbieTaskReward(TaskId: number) {
    this.call('Account_NewbieTaskReward', { TaskId });
  }

  /** Claims what the time online has earned. */
  onlineAwardRec(done?: Done<'OnlineAward_Rec'>, failed?: Failed) {
    this.call('OnlineAward_Rec', {}, done, failed);
  }

  /** Asks for the next reward of the time online. */
  onlineAwardGet() {
    this.call('OnlineAward_Get', {});
  }

  accountRewardList() {
    this.call('Account_RewardList', {});
  }

  /** Claims the reward of the eye-care break. */
  LockedAwards(done?: (reward?: Reward) => void, failed?: Failed) {
    this.call('Account_LockedAwards', {}, withData(done), failed);
  }

  RecVideoAward(AwardId: string, done?: Done<'Account_RecVideoAward'>, failed?: Failed) {
    this.call('Account_RecVideoAward', { AwardId }, done, failed);
  }

  addCoin(Coin: number, done?: Done<'Account_AddCoin'>, failed?: Failed) {
    this.ask('Account_AddCoin', { Coin }, done, failed);
  }

  /** Refreshes tickets and milestones of the prize draw. */
  RaffleInfo(done?: (raffle?: Raffle) => void, failed?: Failed) {
    this.call('Account_RaffleInfo', {}, withData(done), failed);
  }

  /** Draws with so many tickets; a refused draw brings no prizes. */
  Raffle(RaffleNum: number, done?: (prizes?: Reward) => void, failed?: Failed) {
    this.call('Account_Raffle', { RaffleNum }, withData(done), failed);
  }

  /** Opens the chest of a milestone. */
  RecRaffleNumAward(RaffleNum: number, done?: (reward: Reward) => void, failed?: Failed) {
    this.fetch('Account_RecRaffleNumAward', { RaffleNum }, done, failed);
  }

  wordNumRank() {
    this.call('Report_WordNumRank', {});
  }

  ceRank() {
    this.call('Report_CeRank', {});
  }

  gameNumRank() {
    this.call('Report_GameNumRank', {});
  }

  upgradeRoleLevel() {
    this.call('Account_UpgradeRoleLevel', {});
  }

  /** Saves the worn medals: ids joined by commas. */
  UpdateMedalSet(MedalSet: string) {
    this.call('Account_UpdateMedalSet', { MedalSet });
  }

  /** Renames the player. */
  accountEidt(RealName: string, done?: Done<'Account_EditRealName'>, failed?: Failed) {
    this.call('Account_EditRealName', { RealName }, done, failed);
  }

  /** Changes the password. */
  accountEditRequest(LoginPwd: string, done?: Done<'Account_ResetPwd'>, failed?: Failed) {
    this.call('Account_ResetPwd', { LoginPwd }, done, failed);
  }

  /** Gives a guest account a name and a password. */
  EditAccountPwd(
    AccountName: string,
    LoginPwd: string,
    done?: Done<'Account_EditAccountPwd'>,
    failed?: Failed,
  ) {
    this.ask('Account_EditAccountPwd', { AccountName, LoginPwd }, done, failed);
  }

  AccountDel(
    AccountName: string,
    LoginPwd: string,
    Mobile: string,
    Remark: string,
    done?: Done<'Account_Del'>,
    failed?: Failed,
  ) {
    this.call('Account_Del', { AccountName, LoginPwd, Mobile, Remark }, done, failed);
  }

  /** Sends a wish or feedback. */
  accountProposalRequest(Content: string) {
    this.call('Account_Proposal', { Content });
  }

  /** How long a word took to spell, in milliseconds. */
  spellTimeUpRequest(
    AccountId: number,
    BigId: string | number,
    Word: string,
    TotalTime: number,
    WordTime: number,
    LetterTime: number,
  ) {
    this.call('SpellTime_Up', { AccountId, BigId, Word, TotalTime, WordTime, LetterTime });
  }

  /** A player's hint that a word's picture, voice or meaning is wrong. */
  moniteBugUpRequest(
    AccountId: number,
    ModuleName: string,
    Info: string,
    WordCn: string,
    WordEn: string,
    Pic: string,
    Sound: string,
    Remarks: string,
  ) {
    this.call('Monite_BugUp', { AccountId, ModuleName, Info, WordCn, WordEn, Pic, Sound, Remarks });
  }

  /** The serial number that the speech engine has on this device. */
  moniteChivoxSNUp(AccountId: number, DeviceId: string, ChivoxSN: string) {
    this.call('Monite_ChivoxSNUp', { AccountId, DeviceId, ChivoxSN });
  }

  /** Screens tell of visits and taps here; nothing is counted now. */
  moniteUpRequest(..._visit: string[]) {}
}
