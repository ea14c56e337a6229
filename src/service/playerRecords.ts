import { GameData } from '../core/GameData';
import { KeyConfig } from '../core/KeyConfig';
import { ModuleFactory } from '../core/ModuleFactory';
import { progress } from '../core/progress';
import { eggAt } from '../core/rules/egg';
import type { PublicInfo, UserInfo } from '../core/serverRecords';
import { storage } from '../core/storage';
import { assign } from '../engine/assign';
import { wallClock } from '../engine/time/clock';
import type { DataOf, Reply } from '../net/protocol';
import type { Login } from '../net/protocol/account';
import { changeKnown } from './knownPlayers';

const NEWBIE_GIFT = '新手豪礼';

/** Takes over the fields that a message carries; all others stay as they were. */
function keep(told: Partial<typeof GameData>) {
  const carried = Object.entries(told).filter(([, value]) => value !== undefined);
  Object.assign(GameData, Object.fromEntries(carried));
}

/** Fills the game state with what the server tells after each opening of the connection. */
export function storeLogin(login: Login) {
  const { User: user, PassHistory: furthest } = login;
  const player = ModuleFactory.getUserInfo(user);
  const before = GameData.userInfoModule;
  // Only the profile tells these values, and nobody asks for it again when the connection comes back.
  if (before?.accountId === player.accountId)
    assign(player, { WingId: before.WingId, AvatarBox: before.AvatarBox });
  keep({
    userInfoModule: player,
    petModuleList: ModuleFactory.getPets(user.Pets),
    propModuleList: login.Props && ModuleFactory.getProps(login.Props),
    Mobile: user.AccountPhone,
    ExtendData: user.Extend,
    ZoneId: user.ZoneId,
    freindMsgDot: login.MyFriendRedDot,
    warId: login.WarId,
    OnlineAwardState: login.OnlineAwardState,
    redDots: login.RedDots,
    actData: login.Acts,
    DressUp: login.DressUp,
    ServerTime: login.ServerTime,
    serverTimeHeard: wallClock.now(),
    StaminaRecovery: login.StaminaRecovery,
    BuyStaminaNum: login.BuyStaminaNum,
    weekTask: login.WeekTask,
    newbieTask: login.NewbieTask,
    MySpace: login.MySpace,
    StealInfo: login.StealInfo,
    Key: login.Key,
  });
  if (login.Acts) GameData.newbieGiftData = login.Acts.find(({ ActName }) => ActName === NEWBIE_GIFT);
  progress.told(furthest);
  storage.setItem(KeyConfig.ACCOUNT_ID, String(player.accountId));
  changeKnown(GameData.LOGIN_TOKEN, { nickName: player.realName });
}

const isOwn = (info: PublicInfo): info is UserInfo =>
  Number(info.AccountId) === GameData.userInfoModule?.accountId;

/** The device shows the player by the face that was chosen, or by that of the role. */
export function keepFace() {
  const { headPortrait, roleId } = GameData.accountInfoModule;
  changeKnown(GameData.LOGIN_TOKEN, { face: String(headPortrait || roleId) });
}

/** Refreshes the own profile. False when the message tells of nobody, or of another player. */
export function storeProfile(told: Reply<'Account.Info'>) {
  const { UserInfo: info } = told;
  if (!info || !isOwn(info)) return false;
  const player = GameData.userInfoModule;
  const profile = ModuleFactory.getAccountInfoModule(info);
  profile.Rank = told.RankNum;
  profile.StudyWord = told.StudyWord;
  player.modelId = info.ModelId;
  player.WingId = info.WingId;
  player.AvatarBox = info.AvatarBox;
  player.extend = info.Extend;
  keep({
    accountInfoModule: profile,
    ParentId: info.ParentId,
    PassedNum: told.PassedNum,
    TotalPassedNum: told.TotalPassedNum,
    StudyTime: told.StudyTime,
    CurrentlyWorldBoss: told.CurrentlyWorldBoss,
    WordNums: told.WordNums,
  });
  // The hatching of the egg is shown first.
  if (eggAt(profile.level) >= 0) GameData.eggState = eggAt(profile.level);
  keepFace();
  return true;
}

/** A new level with its experience and stamina, or a new combat power alone. */
export function storeGrowth({ CurrentLevel, CurrentExp, AddStamina, Ce }: DataOf<'Account.AddExp'>) {
  const profile = GameData.accountInfoModule;
  if (CurrentLevel) {
    if (profile) {
      profile.level = CurrentLevel;
      profile.exp = CurrentExp ?? 0;
    }
    if (GameData.StaminaRecovery) GameData.StaminaRecovery.Stamina += AddStamina ?? 0;
  } else if (Ce && profile) profile.ce = Ce;
}
