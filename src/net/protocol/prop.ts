import type { PropGain, Reward } from '../../core/reward';
import type { Prop, PropCount } from '../../core/serverRecords';
import { grantedAnswer, handled, int, oneOf, op, push, quiet, read, reply, spend, textOrInt } from './schema';

/** A row of the shop. */
export interface ShopRow {
  Id: number;
  PropId: number;
  PropName: string;
  PropType: number;
  GoldPrice: number;
  DiamondPrice: number;
  /** Price in soul stones. */
  Stone: number;
  OnSale: number;
  Available: number;
  NewFlag: number;
  HotFlag: number;
  Stock: number;
  Exchange: number;
  SortNo: number;
  ModuleId: number;
  Level: number | string;
  PropNum: number;
}

/** Today's offer of fragments; `BuyIds` are sold already, joined by commas. */
export interface FragmentOffer {
  FragList: (ShopRow & { Discount: number })[];
  BuyIds?: string;
  ResetNum: number;
  NextTime: string | number;
}

/** What using a prop changed, by the prop. A skin also lies over the clothes, as their `Skin`. */
export interface PropSwitch {
  GoldChange?: number;
  ModelId?: number;
  WingId?: number;
  /** 0: the one of the city's level. */
  HouseId?: number;
  DressUpChange?: Record<string, number>;
  Awards?: PropGain[];
}

export interface Recipe {
  PropId: number;
  PropName: string;
  Level: number | string;
  Num: number;
}

export interface Decomposable {
  PropId: number;
  PropName: string;
  PropNum: number;
  Level: number | string;
  ResolveInfo: { ResolveProp?: PropCount; Stone?: number; Diamond?: number; Coin?: number };
}

export const prop = {
  /** Loads the bag. */
  propShowRequest: read('Prop.Show', {}, quiet<{ Props: Prop[] }>()),
  /** Loads the shop. */
  propShopRequest: read('Prop.ShopCompress', {}, quiet<{ Data: { PropDatas: ShopRow[] } }>()),
  /** The props of one type, one of `PropTypeEnum`. */
  propMyList: read(
    'Prop.MyList',
    { ModuleId: int },
    handled<{
      Data: {
        AllPropList: { PropId: number; PropName: string }[];
        MyPropList: { ModuleId: number; PropID: number }[];
      };
    }>(),
  ),
  propChange: push('Prop.Change', quiet<{ ChangeProps: Prop[] }>()),

  /** Code 612 gives coins back instead: `Data` is their number. */
  useRequest: spend(
    'Prop.Use',
    { PropId: int },
    handled<{ Data: { PropId: number; Switch: PropSwitch } | number }>(),
  ),
  /** `MoneyType` is one of `MoneyEnum`. */
  buyRequest: spend(
    'Prop.Buy',
    { PropId: int, Num: int, MoneyType: oneOf(1, 2, 3, '') },
    handled<{ Data: { ChangeStone?: number } | number }>(),
  ),
  BuyStamina: spend('Prop.BuyStamina', {}),
  PropUpgrade: spend('Prop.Upgrade', { PropId: int }),
  TakeOff: op(
    'Prop.TakeOff',
    { PropId: int },
    reply<{ Data: { Switch: { DressUpChange?: { DressUpType: string; PropId: number } } } }>(),
  ),

  /** Loads today's offer of fragments. */
  fragInfoBox: read('Prop.FragInfo', {}, reply<{ Data: FragmentOffer }>()),
  FragReset: spend('Prop.FragReset', {}, reply<{ Data: FragmentOffer }>()),

  /** The products of each fragment. */
  SynDdecShow: read('SynDec.SynthesisShow', {}, reply<{ Data: Record<string, Recipe[]> }>()),
  Synthesis: spend('SynDec.Synthesis', { PropId: int, Num: int }, reply<{ Data: Reward }>()),
  /** What can be taken apart. */
  DecompositionShow: read('SynDec.DecompositionShow', {}, reply<{ Data: Decomposable[] }>()),
  Decomposition: spend('SynDec.Decomposition', { PropId: int, Num: int }, reply<{ Data: Reward }>()),

  editAvatar: op('Account.EditHeadPortrait', { HeadPortrait: textOrInt }, grantedAnswer()),
  editAvatarBox: op('Account.EditAvatarBox', { AvatarBox: int }, grantedAnswer()),
};
