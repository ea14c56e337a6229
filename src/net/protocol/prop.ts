import type { PropGain, Reward } from '../../core/reward';
import type { Prop, PropCount } from '../../core/serverRecords';
import { answerEvent, dataEvent, int, oneOf, op, push, reply, textOrInt, unused } from './schema';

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

/** What using a prop changed: one of these, by the prop. */
export interface PropSwitch {
  GoldChange?: number;
  ModelId?: number;
  WingId?: number;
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
  Prop_Show: op('Prop.Show', {}, reply<{ Props: Prop[] }>()),
  Prop_Shop: op('Prop.ShopCompress', {}, reply<{ Data: { PropDatas: ShopRow[] } }>()),
  Prop_MyList: op(
    'Prop.MyList',
    { ModuleId: int },
    answerEvent<{
      Data: {
        AllPropList: { PropId: number; PropName: string }[];
        MyPropList: { ModuleId: number; PropID: number }[];
      };
    }>(),
  ),
  Prop_Change: push('Prop.Change', reply<{ ChangeProps: Prop[] }>()),

  /** Code 612 gives coins back instead: `Data` is their number. */
  Prop_Use: op(
    'Prop.Use',
    { PropId: int },
    reply<{ Data: { PropId: number; Switch: PropSwitch } | number }>(),
  ),
  Prop_Buy: op(
    'Prop.Buy',
    { PropId: int, Num: int, MoneyType: oneOf(1, 2, 3, '') },
    reply<{ Data: { ChangeStone?: number } | number }>(),
  ),
  Prop_BuyStamina: op('Prop.BuyStamina', {}),
  Prop_Upgrade: op('Prop.Upgrade', { PropId: int }),
  Prop_TakeOff: op(
    'Prop.TakeOff',
    { PropId: int },
    reply<{ Data: { Switch: { DressUpChange?: { DressUpType: string; PropId: number } } } }>(),
  ),

  Prop_FragInfo: op('Prop.FragInfo', {}, dataEvent<FragmentOffer>()),
  Prop_FragReset: op('Prop.FragReset', {}, answerEvent<{ Data: FragmentOffer }>()),

  /** The products of each fragment. */
  SynDdec_Show: op('SynDec.SynthesisShow', {}, reply<{ Data: Record<string, Recipe[]> }>()),
  SynDdec_Synthesis: op('SynDec.Synthesis', { PropId: int, Num: int }, reply<{ Data: Reward }>()),
  SynDdec_DecompositionShow: op('SynDec.DecompositionShow', {}, reply<{ Data: Decomposable[] }>()),
  SynDdec_Decomposition: op('SynDec.Decomposition', { PropId: int, Num: int }, reply<{ Data: Reward }>()),

  Account_EditHeadPortrait: op('Account.EditHeadPortrait', { HeadPortrait: textOrInt }, answerEvent()),
  Account_EditAvatarBox: op('Account.EditAvatarBox', { AvatarBox: int }, answerEvent()),

  Prop_UseCoin: unused('Prop.UseCoin'),
  Prop_FragGroup: unused('Prop.FragGroup'),
  Prop_EditSiteNo: unused('Prop.EditSiteNo'),
};
