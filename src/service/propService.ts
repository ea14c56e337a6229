/*
 * Takes in the answers about props and avatars: some change GameData, some go on to listeners as
 * messages. `service` runs a handler with the answer first and the requested fields second, under
 * the name of the operation. Where an answer is refused, the handler returns before its message is
 * sent.
 */
import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import { GRANTED, refuse } from '../net/answers';
import { MessageManager } from '../net/MessageManager';
import type { Frame } from '../net/protocol';
import { prop } from '../net/protocol/prop';
import { service } from './service';

/** Codes of a purchase or use that the stock cannot serve. */
const OUT_OF_STOCK = 608;
const OUT_OF_STOCK_REFUNDED = 612;

/**
 * With Data 50 the text says 返还50金币; without Data the number is left out, while a 0 is still
 * shown.
 */
const refund = ({ Data }: Frame) => ({ Msg: `库存不足，返还${Data ?? ''}金币` });

/** The bag and the shop: buying, using, wearing, crafting. */
export const propService = service(prop, {
  useRequest(reply) {
    if (reply.Code === OUT_OF_STOCK_REFUNDED) return refuse(refund(reply));
    MessageManager.sendMessage('PROP_USE_RESPONSE_MSG', reply);
  },
  buyRequest(reply) {
    // Both stock codes have to come before the general check below, which would refuse them
    // without these texts.
    if (reply.Code === OUT_OF_STOCK) return refuse({ Msg: reply.Msg || '库存不足' });
    if (reply.Code === OUT_OF_STOCK_REFUNDED) return refuse(refund(reply));
    if (reply.Code !== GRANTED) return refuse(reply);
    MessageManager.sendMessage('PROP_BUY_RESPONSE_MSG', reply);
  },
  propShowRequest({ Code, Props }) {
    // The message goes out even when the answer is not granted; the list then keeps what it held.
    if (Code === GRANTED) GameData.propModuleList = ModuleFactory.getProps(Props);
    MessageManager.sendMessage('PROP_SHOW_RESPONSE_MSG');
  },
  propShopRequest({ Code, Data }) {
    if (Code === GRANTED)
      [GameData.propDataMap, GameData.propDataList] = ModuleFactory.getPropDatas(Data?.PropDatas);
    MessageManager.sendMessage('PROP_SHOP_RESPONSE_MSG');
  },
  editAvatar({ Code }, { HeadPortrait }) {
    if (Code === GRANTED) GameData.accountInfoModule.headPortrait = `${HeadPortrait}`;
  },
  editAvatarBox({ Code }, { AvatarBox }) {
    if (Code === GRANTED) GameData.userInfoModule.AvatarBox = `${AvatarBox}`;
  },
  propChange({ ChangeProps }) {
    if (!ChangeProps) return;
    // All entries are converted first, so the updates and the message share the same objects.
    const changed = ChangeProps.map((entry) => ModuleFactory.getProp(entry));
    for (const each of changed) GameDataController.updatePropModule(each);
    MessageManager.sendMessage('PROP_CHANGE_NOTIFY_MSG', changed);
  },
});
