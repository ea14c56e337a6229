/*
 * Runs the shop: lists what a player may buy, sells it, and manages a daily offer of discounted
 * fragments. The offer and the count of its resets are kept on the player and renewed through
 * during when day or week changes. A purchase passes all its checks first, then takes the money,
 * hands over the goods and finally marks a fragment as sold.
 */
import { type Good, goods } from '../../content/tables/goods';
import { MoneyEnum } from '../../src/core/PbConst';
import { costOf, isOnceOnly, moneyFor, Shelf } from '../../src/core/rules/goods';
import { prices } from '../../src/core/tables/prices';
import type { FragmentOffer, ShopRow } from '../../src/net/protocol/shop';
import { changeMoney, changeProps } from '../player/gains';
import type { Player } from '../player/Player';
import { fits } from '../player/wardrobe';
import { DAY_MS, dayOf, timeText } from '../rules/day';
import { during } from '../rules/during';
import { drawOffer } from '../rules/fragments';
import { weekOf } from '../rules/week';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

/**
 * Goes along with refusals as a second argument, for goods that are sold out, owned already or not
 * on offer today.
 */
const SOLD_OUT = 608;

const rowOf = (good: Good, { props }: Player): ShopRow => ({
  Id: good.PropId,
  PropId: good.PropId,
  PropName: good.Name,
  PropType: good.Shelf,
  GoldPrice: good.Coin,
  DiamondPrice: good.Diamond,
  Stone: good.Stone,
  ModuleId: good.ModuleId,
  Level: good.Level,
  PropNum: props[good.PropId] ?? 0,
  OnSale: 1,
  Available: 1,
  NewFlag: 0,
  HotFlag: 0,
  Stock: 0,
  Exchange: 0,
  SortNo: 0,
});

/** Things for coins come first, the cheapest before all. */
const byPrice = (a: Good, b: Good) => a.Stone - b.Stone || a.Diamond - b.Diamond || a.Coin - b.Coin;

/** Nobody is offered clothes that only another role can wear. */
const isSoldTo = (good: Good, { roleId }: Player) => good.Shelf !== Shelf.None && fits(good, roleId);

/** Today's fragments; each day brings others. */
function offerOf({ player, now }: Session) {
  player.fragments ??= { day: '', things: [], sold: [] };
  const offer = during(player.fragments, 'day', dayOf(now()), { things: [], sold: [] });
  // Draws only while the offer is empty, so repeated calls on one day show the same fragments.
  if (!offer.things.length) offer.things = drawOffer(offer, player.props);
  return offer;
}

function resetsOf({ player, now }: Session) {
  // Counts by week, while the offer itself goes by day; the count therefore outlasts a change of
  // offer.
  player.fragmentResets ??= { week: '', times: 0 };
  return during(player.fragmentResets, 'week', weekOf(now()), { times: 0 });
}

function tellOffer(session: Session): FragmentOffer {
  const { things, sold } = offerOf(session);
  // Midnight at the start of tomorrow in UTC+8. The date is taken first and then read with that
  // fixed offset, so the time zone of the machine doesn't matter.
  const tomorrow = Date.parse(`${dayOf(session.now() + DAY_MS)}T00:00:00+08:00`);
  return {
    FragList: things.map(({ id, discount }) => ({
      ...rowOf(goods[id], session.player),
      Discount: discount,
    })),
    BuyIds: sold.join(),
    ResetNum: resetsOf(session).times,
    NextTime: timeText(tomorrow),
  };
}

/** Today's discount, which only fragments have. Each fragment on offer is sold once a day. */
function takeFromOffer(session: Session, id: number) {
  const { things, sold } = offerOf(session);
  const offered = things.find((each) => each.id === id);
  if (!offered) throw new Refusal('今天的碎片区里没有它，明天再来看看吧', SOLD_OUT);
  if (sold.includes(id)) throw new Refusal('该商品已售罄', SOLD_OUT);
  // sold is the player's own list, not a copy: the purchase adds the id to it later.
  return { discount: offered.discount, sold };
}

/** Things for coins, diamonds and soul stones. */
export const shop = {
  'Prop.ShopCompress': ({ player }) => ({
    Data: {
      PropDatas: Object.values(goods)
        .filter((good) => isSoldTo(good, player))
        .sort(byPrice)
        .map((good) => rowOf(good, player)),
    },
  }),

  'Prop.Buy'(session, { PropId, Num, MoneyType }) {
    const { player } = session;
    const good = goods[PropId];
    if (!good || !isSoldTo(good, player)) throw new Refusal('商城里没有这件商品');
    if (Num < 1) throw new Refusal('至少要买一个');
    // Refuses both two at once and a second one for an owner.
    if (isOnceOnly(good.ModuleId) && (Num > 1 || player.props[PropId]))
      throw new Refusal('这件商品只能拥有一个哦', SOLD_OUT);
    // Asked before any payment, since it throws when the fragment isn't offered or has been sold
    // today.
    const offer = good.Shelf === Shelf.Fragments ? takeFromOffer(session, PropId) : undefined;
    const price = { goldPrice: good.Coin, diamondPrice: good.Diamond, stone: good.Stone };
    const { goldPrice, diamondPrice, stone } = costOf(price, Num, offer?.discount);
    // Without a MoneyType, or with 0, moneyFor picks the currency from the price.
    const inCoins = (MoneyType || moneyFor(price)) === MoneyEnum.Gold;
    // Only one of the two is charged: with a cost of 100 coins and 5 diamonds, paying in gold
    // gives 100 and 0. Soul stones are charged in either case.
    const [coins, diamonds] = inCoins ? [goldPrice, 0] : [0, diamondPrice];
    // Catches a currency in which the good has no price; without this it would be handed over for
    // nothing.
    if (!coins && !diamonds && !stone) throw new Refusal('这件商品不能这样购买');
    changeMoney(session, -coins, -diamonds, -stone);
    changeProps(session, [{ PropID: PropId, Change: Num }]);
    // Comes last, so that a throw while paying leaves the fragment on offer.
    offer?.sold.push(PropId);
    return { Data: { ChangeStone: -stone } };
  },

  'Prop.FragInfo': (session) => ({ Data: tellOffer(session) }),

  'Prop.FragReset'(session) {
    const resets = resetsOf(session);
    if (resets.times >= prices.newFragments.aWeek)
      throw new Refusal('本周的刷新次数已经用完啦，下周一再来吧');
    resets.times++;
    const offer = offerOf(session);
    // Replaces the fragments of the present day in place. The old offer is passed to drawOffer,
    // and sold isn't cleared here.
    offer.things = drawOffer(offer, session.player.props);
    return { Data: tellOffer(session) };
  },
} satisfies Answers<'shop'>;
