import { answerEvent, int, oneOf, quietEvent, read, reply, spend } from './schema';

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

/** Things for coins, diamonds and soul stones. */
export const shop = {
  /** Loads the shop. */
  propShopRequest: read(
    'Prop.ShopCompress',
    {},
    quietEvent<{ Data: { PropDatas: ShopRow[] } }>(),
    'PROP_SHOP_RESPONSE_MSG',
  ),
  /** `MoneyType` is one of `MoneyEnum`. */
  buyRequest: spend(
    'Prop.Buy',
    { PropId: int, Num: int, MoneyType: oneOf(1, 2, 3, '') },
    answerEvent<{ Data: { ChangeStone?: number } | number }>(),
    'PROP_BUY_RESPONSE_MSG',
  ),

  /** Loads today's offer of fragments. */
  fragInfoBox: read('Prop.FragInfo', {}, reply<{ Data: FragmentOffer }>()),
  FragReset: spend('Prop.FragReset', {}, reply<{ Data: FragmentOffer }>()),
};
