/*
 * Shapes an account and its player's state into the records that the game reads: a face for lists,
 * the public profile, the login user, the own profile, the bag and the home. The records build on
 * each other: the face goes into the public profile, and the own profile lays the private part
 * over the public one. In that overlap the later spread wins, and `Extend` is replaced whole
 * rather than merged, which is why both parts carry `MedalSet`. Callers hand in `now` where a
 * value depends on the time, so that one reply tells of one moment.
 */
import { goods } from '../../content/tables/goods';
import { cardWar } from '../../src/core/rules/cardWar';
import type { Face, Prop, PublicInfo, Space, User, UserInfo } from '../../src/core/serverRecords';
import type { Account } from '../Accounts';
import { timeText } from '../rules/day';
import { growthOf, type Home, miningEnd, thisWeeks } from '../rules/home';
import { HUNT_MS } from '../rules/hunt';
import { reached } from '../rules/offered';
import { petAsTold } from '../rules/pets';
import { powerOf } from '../rules/power';
import { thisMonth } from './limits';
import type { Player } from './Player';

/** How a player shows up in the lists of others. */
export const faceOf = ({ player }: Pick<Account, 'player'>): Face => ({
  RealName: player.name,
  HeadPortrait: player.headPortrait,
  ModelId: player.modelId || player.roleId,
  AvatarBox: player.avatarBox,
});

/** For everyone to see, so without what the player owns, and without the name that logs in. */
export const publicInfoOf = (account: Account): PublicInfo => {
  const { player } = account;
  // Numbers here, but told as text: [2, 5] becomes `BigId` '2' and `SmallId` '5'.
  const [island, level] = reached(player);
  return {
    ...faceOf(account),
    AccountId: account.id,
    RoleId: player.roleId,
    BigId: String(island),
    SmallId: String(level),
    Level: player.level,
    Exp: player.exp,
    Ce: powerOf(player),
    RoleLevel: player.roleLevel,
    WingId: player.wingId,
    DressUp: player.dressUp,
    Extend: { MedalSet: player.medalSet ?? '' },
  };
};

/** The part that the own profile and login have in common. */
const person = ({ id, name, player }: Account, now: number) => ({
  AccountId: id,
  AccountName: name,
  RealName: player.name,
  AccountGender: 0,
  CurrSchool: '',
  GuardianPhone: '',
  IdCard: '',
  RoleId: player.roleId,
  Coin: player.coin,
  Diamond: player.diamond,
  CreateTime: timeText(player.createTime),
  Step: player.step,
  ModelId: player.modelId || player.roleId,
  Extend: {
    Stone: player.stone,
    RaffleNum: player.raffle.tickets,
    RaffleData: {
      TotalNum: player.raffle.spent,
      RecStatus: Object.fromEntries(player.raffle.opened.map((chest) => [chest, 1])),
    },
    MedalSet: player.medalSet ?? '',
    CardGameLevel: cardWar.getDanLevelByScore(player.cardWar?.score ?? 0),
    CardGameScore: player.cardWar?.score ?? 0,
    EditRealNameNum: thisMonth(player, now).times,
    RecAwardIds: (player.storyAwards ?? []).join(','),
  },
});

/**
 * Unlike the own profile, which leaves `AccountPhone` blank, this one carries the account's phone
 * and the pets, so it must go to nobody but the account's owner.
 */
export const userOf = (account: Account, now: number): User => ({
  ...person(account, now),
  AccountPhone: account.phone,
  ZoneId: 1,
  Pets: account.player.pets.map(petAsTold),
});

/** The own profile. */
export const userInfoOf = (account: Account, now: number): UserInfo => ({
  ...publicInfoOf(account),
  ...person(account, now),
  AccountPhone: '',
  ParentId: 0,
});

export function propOf(PropID: number, Total: number): Prop {
  // An id that the table doesn't know still gives a prop, with its id and total but with name,
  // module, type and level undefined, so one unknown id doesn't break the whole bag.
  const { Name: PropName, ModuleId, Shelf: PropType, Level } = goods[PropID] ?? {};
  return { PropID, Total, PropName, ModuleId, PropType, Level };
}

/**
 * Object keys are strings, so each id is turned back into a number before the lookup: { 12: 3 }
 * becomes prop 12 with a total of 3. A prop with a total of 0 is still listed.
 */
export const bagOf = ({ props }: Player) =>
  Object.entries(props).map(([id, total]) => propOf(Number(id), total));

export const mineOf = (home: Home, now: number) => {
  // When this gives nothing, `AllowedRecTime` is left out altogether instead of being sent empty.
  const endsAt = miningEnd(home, now);
  return {
    Level: home.mine.level,
    RecNum: thisWeeks(home, now).mined,
    TotalRecNum: home.mine.done,
    ...(endsAt ? { AllowedRecTime: timeText(endsAt) } : {}),
  };
};

export function spaceOf({ player }: Account, now: number): Space {
  const { home, houseLevel, housePicture } = player;
  const { tree, magicPet, hunt } = home;
  // A hunt counts only for the pet that lives in the house now; one that belongs to another pet
  // shows no `StartTime`. Only the end of a hunt is read here, so the start is reckoned back from
  // it by `HUNT_MS`, and both must keep to the same length. Without a magic pet, `MoChong` is
  // missing as a whole.
  const isAway = hunt && hunt.pet === magicPet;
  return {
    HouseId: houseLevel,
    ...(housePicture ? { HousePicture: housePicture } : {}),
    Tree: { Level: tree.level, Exp: growthOf(home), TotalWaterNum: tree.watered },
    Mine: mineOf(home, now),
    ...(magicPet && {
      MoChong: {
        MoChongId: magicPet,
        ...(isAway && { StartTime: timeText(hunt.endsAt - HUNT_MS) }),
      },
    }),
  };
}
