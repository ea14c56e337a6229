import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { GameDataController } from '../core/rules/GameDataController';
import { MessageEvent } from '../net/MessageEvent';
import type { Frame } from '../net/protocol';
import { prop } from '../net/protocol/prop';
import { type Done, type Failed, GRANTED, raise, refuse, Service, withNothing } from './Service';

/** Codes of a purchase or use that the stock cannot serve. */
const OUT_OF_STOCK = 608;
const OUT_OF_STOCK_REFUNDED = 612;

const refund = ({ Data }: Frame) => ({ Msg: `库存不足，返还${Data ?? ''}金币` });

/** The bag and the shop: buying, using, wearing, crafting. */
export class PropService extends Service<typeof prop> {
  constructor() {
    super('PropService', prop);
    this.answerTrade();
    this.answer('Prop_Show', (reply) => {
      if (reply.Code === GRANTED) GameData.propModuleList = ModuleFactory.getProps(reply.Props);
      raise(MessageEvent.PROP_SHOW_RESPONSE_MSG);
    });
    this.answer('Prop_Shop', (reply) => {
      if (reply.Code === GRANTED)
        [GameData.propDataMap, GameData.propDataList] = ModuleFactory.getPropDatas(reply.Data?.PropDatas);
      raise(MessageEvent.PROP_SHOP_RESPONSE_MSG);
    });
    this.answer('Prop_Change', ({ ChangeProps }) => {
      if (!ChangeProps) return;
      const changed = ChangeProps.map((entry) => ModuleFactory.getProp(entry));
      for (const each of changed) GameDataController.updatePropModule(each);
      raise(MessageEvent.PROP_CHANGE_NOTIFY_MSG, changed);
    });
  }

  private answerTrade() {
    this.answer('Prop_Use', (reply) => {
      if (reply.Code === OUT_OF_STOCK_REFUNDED) return refuse(refund(reply));
      raise(MessageEvent.PROP_USE_RESPONSE_MSG, reply);
    });
    this.answer('Prop_Buy', (reply) => {
      if (reply.Code === OUT_OF_STOCK) return refuse({ Msg: reply.Msg || '库存不足' });
      if (reply.Code === OUT_OF_STOCK_REFUNDED) return refuse(refund(reply));
      if (reply.Code !== GRANTED) return refuse(reply);
      raise(MessageEvent.PROP_BUY_RESPONSE_MSG, reply);
    });
  }

  useRequest(PropId: number, failed?: Failed) {
    this.request('Prop_Use', { PropId }, failed);
  }

  /** `MoneyType` is one of `MoneyEnum`. */
  buyRequest(PropId: number, Num: number, MoneyType: 1 | 2 | 3 | '' = '', failed?: Failed) {
    this.request('Prop_Buy', { PropId, Num, MoneyType }, failed);
  }

  /** Loads the bag. */
  propShowRequest(failed?: Failed) {
    this.request('Prop_Show', {}, failed);
  }

  /** Loads the shop. */
  propShopRequest(failed?: Failed) {
    this.request('Prop_Shop', {}, failed);
  }

  /** The props of one type, one of `PropTypeEnum`. */
  propMyList(ModuleId: number, failed?: Failed) {
    this.request('Prop_MyList', { ModuleId }, failed);
  }

  editAvatar(HeadPortrait: string | number, failed?: Failed) {
    this.request('Account_EditHeadPortrait', { HeadPortrait }, failed);
  }

  editAvatarBox(AvatarBox: number, failed?: Failed) {
    this.request('Account_EditAvatarBox', { AvatarBox }, failed);
  }

  /** Loads today's offer of fragments. */
  fragInfoBox(failed?: Failed) {
    this.request('Prop_FragInfo', {}, failed);
  }

  FragReset(failed?: Failed) {
    this.request('Prop_FragReset', {}, failed);
  }

  BuyStamina(done: () => void, failed?: Failed) {
    this.ask('Prop_BuyStamina', {}, withNothing(done), failed);
  }

  PropUpgrade(PropId: number, done: () => void, failed?: Failed) {
    this.ask('Prop_Upgrade', { PropId }, withNothing(done), failed);
  }

  TakeOff(PropId: number, done: Done<'Prop_TakeOff'>, failed?: Failed) {
    this.call('Prop_TakeOff', { PropId }, done, failed);
  }

  Synthesis(PropId: number, done: Done<'SynDdec_Synthesis'>, failed?: Failed) {
    this.call('SynDdec_Synthesis', { PropId, Num: 1 }, done, failed);
  }

  Decomposition(PropId: number, Num: number, done: Done<'SynDdec_Decomposition'>, failed?: Failed) {
    this.call('SynDdec_Decomposition', { PropId, Num }, done, failed);
  }

  /** What fragments can become. */
  SynDdecShow(done: Done<'SynDdec_Show'>, failed?: Failed) {
    this.call('SynDdec_Show', {}, done, failed);
  }

  /** What can be taken apart. */
  DecompositionShow(done: Done<'SynDdec_DecompositionShow'>, failed?: Failed) {
    this.call('SynDdec_DecompositionShow', {}, done, failed);
  }
}
