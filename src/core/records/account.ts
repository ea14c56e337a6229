import type { Extend } from '../serverRecords';
import { int, num, received, record, text } from './record';

const person = {
  accountId: int('AccountId'),
  accountName: text('AccountName'),
  /** The name that players see. */
  realName: text('RealName'),
  accountGender: int('AccountGender'),
  idCard: text('IdCard'),
  currSchool: text('CurrSchool'),
  accountPhone: int('AccountPhone'),
  guardianPhone: int('GuardianPhone'),
  /** 101, 102 or 103; 0 until the player has chosen. */
  roleId: int('RoleId'),
  coin: int('Coin'),
  diamond: int('Diamond'),
  createTime: text('CreateTime'),
  /** How far the newbie guide got. */
  step: int('Step'),
};

/** The player who is logged in. */
export class UserInfoModule extends record({
  ...person,
  /** The worn skin. */
  modelId: num('ModelId'),
  extend: received<Extend>('Extend'),
}) {
  /** The worn wings. */
  WingId?: number;
  /** The prop id of the avatar's frame. */
  AvatarBox?: number | string;
}

/** A player's profile, as the settings and the role panels show it. */
export class AccountInfoModule extends record({
  ...person,
  /** Empty: the picture of the role. */
  headPortrait: text('HeadPortrait'),
  bigId: text('BigId'),
  smallId: text('SmallId'),
  level: received<number>('Level'),
  exp: received<number>('Exp'),
  /** Combat power. */
  ce: received<number>('Ce'),
  roleLevel: received<number>('RoleLevel'),
}) {
  Rank?: number;
  /** How many words the player has learnt. */
  StudyWord?: number;
}

export class MoneyChangeModule extends record({
  totalDiamond: int('TotalDiamond'),
  changeDiamond: int('ChangeDiamond'),
  totalCoin: int('TotalCoin'),
  changeCoin: int('ChangeCoin'),
}) {}

/** The tasks of the older task dialog; 0 when there are none. */
export class AccountTaskInfoModule {
  task: unknown = 0;
}
