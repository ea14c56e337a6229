import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { GameDataController } from '../core/rules/GameDataController';
import { MessageEvent } from '../net/MessageEvent';
import type { Frame } from '../net/protocol';
import { shell } from '../net/shell';
import { type Done, type Failed, GRANTED, raise, Service, tipRefusal, withNothing } from './Service';

/** Codes of a purchase or use that the stock cannot serve. */
const OUT_OF_STOCK = 608;
const OUT_OF_STOCK_REFUNDED = 612;

const tipRefund = ({ Data }: Frame) => shell.tip(`库存不足，返还${Data ?? ''}金币`);

/** The bag and the shop: buying, using, wearing, crafting. */
export class PropService extends Service {
  constructor() {
    super('PropService');
    this.answer('Prop_Use', (reply) => {
      if (reply.Code === OUT_OF_STOCK_REFUNDED) tipRefund(reply);
      else raise(MessageEvent.PROP_USE_RESPONSE_MSG, reply);
    });
    this.answer('Prop_Buy', (reply) => {
      if (reply.Code === GRANTED) raise(MessageEvent.PROP_BUY_RESPONSE_MSG, reply);
      else if (reply.Code === OUT_OF_STOCK_REFUNDED) tipRefund(reply);
      else if (reply.Code === OUT_OF_STOCK) shell.tip(reply.Msg || '库存不足');
      else tipRefusal(reply);
    });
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
      for (const prop of changed) GameDataController.updatePropModule(prop);
      raise(MessageEvent.PROP_CHANGE_NOTIFY_MSG, changed);
    });
    this.raiseData('Prop_FragInfo');
    this.raise('Prop_MyList', 'Prop_FragReset', 'Account_EditHeadPortrait', 'Account_EditAvatarBox');
  }

  useRequest(PropId: number) {
    this.call('Prop_Use', { PropId });
  }

  /** `MoneyType` is one of `MoneyEnum`. */
  buyRequest(PropId: number, Num: number, MoneyType: 1 | 2 | 3 | '' = '') {
    this.call('Prop_Buy', { PropId, Num, MoneyType });
  }

  /** Loads the bag. */
  propShowRequest() {
    this.call('Prop_Show', {});
  }

  /** Loads the shop. */
  propShopRequest() {
    this.call('Prop_Shop', {});
  }

  /** The props of one type, one of `PropTypeEnum`. */
  propMyList(ModuleId: number) {
    this.call('Prop_MyList', { ModuleId });
  }

  editAvatar(HeadPortrait: string | number) {
    this.call('Account_EditHeadPortrait', { HeadPortrait });
  }

  editAvatarBox(AvatarBox: number) {
    this.call('Account_EditAvatarBox', { AvatarBox });
  }

  /** Loads today's offer of fragments. */
  fragInfoBox() {
    this.call('Prop_FragInfo', {});
  }

  FragReset() {
    this.call('Prop_FragReset', {});
  }

  BuyStamina(done?: () => void, failed?: Failed) {
    this.ask('Prop_BuyStamina', {}, withNothing(done), failed);
  }

  PropUpgrade(PropId: number, done?: () => void, failed?: Failed) {
    this.ask('Prop_Upgrade', { PropId }, withNothing(done), failed);
  }

  TakeOff(PropId: number, done?: Done<'Prop_TakeOff'>, failed?: Failed) {
    this.call('Prop_TakeOff', { PropId }, done, failed);
  }

  Synthesis(PropId: number, done?: Done<'SynDdec_Synthesis'>, failed?: Failed) {
    this.call('SynDdec_Synthesis', { PropId, Num: 1 }, done, failed);
  }

  Decomposition(PropId: number, Num: number, done?: Done<'SynDdec_Decomposition'>, failed?: Failed) {
    this.call('SynDdec_Decomposition', { PropId, Num }, done, failed);
  }

  /** What fragments can become. */
  SynDdecShow(done?: Done<'SynDdec_Show'>, failed?: Failed) {
    this.call('SynDdec_Show', {}, done, failed);
  }

  /** What can be taken apart. */
  DecompositionShow(done?: Done<'SynDdec_DecompositionShow'>, failed?: Failed) {
    this.call('SynDdec_DecompositionShow', {}, done, failed);
  }
}
