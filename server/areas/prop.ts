/*
 * Shows the bag, sells stamina for coins and uses up props. Buying runs through a price list with
 * the day's refills as its index, so both price and limit follow from that counter. Using a prop
 * takes one from the bag and adds stamina if its table text promises some.
 */
import { props as propTable } from '../../content/tables/props';
import { PropEnum } from '../../src/core/PbConst';
import { prices } from '../../src/core/tables/prices';
import { changeMoney, changeProps, changeStamina } from '../player/gains';
import { today } from '../player/limits';
import { bagOf } from '../player/tell';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Food for the player: "使用后增加10点体力". */
const staminaOf = (id: number) => {
  // The points are read from the wording itself: the text quoted above gives 10, while a text
  // without that phrase, or an unknown id, gives 0.
  const info = propTable.find(({ Id }) => Number(Id) === id)?.Info ?? '';
  return Number(/增加(\d+)点体力/.exec(info)?.[1] ?? 0);
};

/** They do their work in the battle in which they are used. */
const HELPERS: number[] = [PropEnum.Prop101, PropEnum.Prop102];

/** The bag, and stamina for coins. */
export const prop: Handlers = {
  'Prop.Show': ({ player }) => ({ Props: bagOf(player) }),

  'Prop.BuyStamina'(session) {
    const day = today(session);
    const price = prices.stamina.coins[day.refills];
    // Compared with undefined because the end of the price list is the daily limit. With three
    // prices, refills of 3 finds none.
    if (price === undefined) throw new Refusal('今日购买次数已经用完');
    changeMoney(session, -price);
    day.refills++;
    changeStamina(session, prices.stamina.points);
    return {};
  },

  'Prop.Use'(session, { PropId }) {
    const stamina = staminaOf(PropId);
    if (!stamina && !HELPERS.includes(PropId)) throw new Refusal('这个道具现在还不能使用');
    changeProps(session, [{ PropID: PropId, Change: -1 }]);
    // Helpers have 0 points here, so for them only the prop is taken.
    if (stamina) changeStamina(session, stamina);
    return { Data: { PropId, Switch: {} } };
  },
};
