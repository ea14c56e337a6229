/*
 * Applies answers about props to the player's data. A granted use goes to `takeOver`, which hands
 * its parts to `wear`, `dress` and `takeIn`; these write `GameData` first and then emit the
 * change, so listeners read the new state. `TakeOff` and `PropUpgrade` reuse them. Purchases,
 * lists and avatar changes write their own records.
 */
import { GameDataController } from '../core/controller/GameDataController';
import { GameData } from '../core/GameData';
import { ModuleFactory } from '../core/ModuleFactory';
import type { DressUp } from '../core/serverRecords';
import { GRANTED, refuse } from '../net/answers';
import { MessageManager } from '../net/MessageManager';
import type { Frame } from '../net/protocol';
import { avatar } from '../net/protocol/avatar';
import { bag, type PropSwitch } from '../net/protocol/bag';
import { craft } from '../net/protocol/craft';
import { shop } from '../net/protocol/shop';
import { TestDis } from '../net/TestDis';
import { keepFace } from './playerRecords';
import { service } from './service';

/** Codes of a purchase or use that the stock cannot serve. */
const OUT_OF_STOCK = 608;
const OUT_OF_STOCK_REFUNDED = 612;

/**
 * With a `Data` of 50 the text promises 50 coins back; without it the amount stays blank instead
 * of reading "undefined".
 */
const refund = ({ Data }: Frame) => ({ Msg: `库存不足，返还${Data ?? ''}金币` });

/**
 * A prop that was used, put on or moved into is the player's at once, whichever screen asked; screens that show it hear
 * of it.
 */
function takeOver(propId: number, { ModelId, WingId, HouseId, DressUpChange }: PropSwitch = {}) {
  if (ModelId) GameData.userInfoModule.modelId = ModelId;
  if (WingId) wear(WingId);
  // A `HouseId` of 0 counts as a move, while a `ModelId` or `WingId` of 0 changes nothing.
  if (HouseId !== undefined) {
    GameData.MySpace.HousePicture = HouseId;
    TestDis.Emit('House_Change');
  }
  if (DressUpChange) dress(DressUpChange);
  // A magic pet is recognised by looking up the id of the prop itself, not by a field of the
  // switch.
  if (GameDataController.getMochongSkById(propId)) takeIn(propId);
}

/** From now on this magic pet lives in the player's house. */
function takeIn(pet: number) {
  if (GameData.MySpace) GameData.MySpace.MoChong = { MoChongId: pet };
  TestDis.Emit('Mochong_Change', pet);
}

/** Without an id the player has no wings on. */
function wear(wings = 0) {
  GameData.userInfoModule.WingId = wings;
  TestDis.Emit('Wings_Change');
}

function dress(pieces: DressUp) {
  // Merged, so pieces of other types stay on: { 1: 10, 2: 20 } with { 2: 30 } gives { 1: 10, 2: 30
  // }.
  GameData.DressUp = { ...GameData.DressUp, ...pieces };
  TestDis.Emit('Dress_Change');
}

/** The bag and the shop: buying, using, wearing, crafting. */
export class PropService extends service(
  { ...bag, ...shop, ...craft, ...avatar },
  {
    useRequest(reply) {
      if (reply.Code === OUT_OF_STOCK_REFUNDED) return refuse(refund(reply));
      if (reply.Code !== GRANTED) return refuse(reply);
      const { Data } = reply;
      // A granted answer whose `Data` is, say, a plain number changes nothing here.
      if (typeof Data === 'object') takeOver(Number(Data.PropId), Data.Switch);
    },
    TakeOff({ Data }) {
      // An answer that names no dress piece is taken to mean the wings, which `wear` removes when
      // called without an id.
      const piece = Data?.Switch?.DressUpChange;
      if (piece) dress({ [piece.DressUpType]: piece.PropId });
      else wear();
    },
    buyRequest(reply, { PropId, Num }) {
      if (reply.Code === OUT_OF_STOCK) return refuse({ Msg: reply.Msg || '库存不足' });
      if (reply.Code === OUT_OF_STOCK_REFUNDED) return refuse(refund(reply));
      if (reply.Code !== GRANTED) return refuse(reply);
      // A record at 3 stands at 5 after a purchase of 2. A prop without a record is skipped.
      const sold = GameDataController.getPropDataModule(PropId);
      if (sold) sold.PropNum += Num;
    },
    PropUpgrade(_, { PropId }) {
      // An unknown pet gives NaN, and both NaN and 0 fail the test below.
      const grown = Number(GameDataController.getSmallPetById(PropId)?.NextPropId);
      // Only the pet living in the house is swapped for its grown form.
      if (grown && GameData.MySpace?.MoChong?.MoChongId === PropId) takeIn(grown);
    },
    propShowRequest({ Code, Props }) {
      if (Code === GRANTED) GameData.propModuleList = ModuleFactory.getProps(Props);
      // Sent whatever the code; after a refusal the old list still stands.
      MessageManager.sendMessage('PROP_SHOW_RESPONSE_MSG');
    },
    propShopRequest({ Code, Data }) {
      if (Code === GRANTED)
        [GameData.propDataMap, GameData.propDataList] = ModuleFactory.getPropDatas(Data?.PropDatas);
    },
    editAvatar(_, { HeadPortrait }) {
      GameData.accountInfoModule.headPortrait = `${HeadPortrait}`;
      keepFace();
    },
    editAvatarBox(_, { AvatarBox }) {
      GameData.userInfoModule.AvatarBox = `${AvatarBox}`;
    },
    propChange({ ChangeProps }) {
      if (!ChangeProps) return;
      const changed = ChangeProps.map((entry) => ModuleFactory.getProp(entry));
      // All changes are applied before the message, so listeners find the whole set in place.
      for (const each of changed) GameDataController.updatePropModule(each);
      MessageManager.sendMessage('PROP_CHANGE_NOTIFY_MSG', changed);
    },
  },
) {}
