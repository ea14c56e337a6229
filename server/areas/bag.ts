import { goods } from '../../content/tables/goods';
import { magicPets } from '../../content/tables/house';
import { PropEnum } from '../../src/core/PbConst';
import { prices } from '../../src/core/tables/prices';
import { staminaOf, TREASURE_MAP } from '../../src/core/tables/propUses';
import type { PropSwitch } from '../../src/net/protocol/bag';
import { changeMoney, changeProps, changeStamina } from '../player/gains';
import { today } from '../player/limits';
import { bagOf } from '../player/tell';
import { putOn, takeOff } from '../player/wardrobe';
import { coinsFor, treasure } from '../rules/finds';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

/** Props that do their work in the battle in which they are used. */
const HELPERS: number[] = [PropEnum.Prop101, PropEnum.Prop102];

/** The bag, and stamina for coins. */
export const bag = {
  'Prop.Show': ({ player }) => ({ Props: bagOf(player) }),

  'Prop.BuyStamina'(session) {
    const day = today(session);
    const price = prices.stamina.coins[day.refills];
    if (price === undefined) throw new Refusal('今日购买次数已经用完');
    changeMoney(session, -price);
    day.refills++;
    changeStamina(session, prices.stamina.points);
    return {};
  },

  'Prop.Use'(session, { PropId }) {
    const { player } = session;
    const good = goods[PropId];
    if (!good || !player.props[PropId]) throw new Refusal('你还没有这个道具');
    const change = putOn(player, good) ?? useUp(session, PropId);
    return { Data: { PropId, Switch: change } };
  },

  'Prop.TakeOff': ({ player }, { PropId }) => ({ Data: { Switch: takeOff(player, PropId) } }),

  /** A magic pet grows into its next form. */
  'Prop.Upgrade'(session, { PropId }) {
    const { player } = session;
    const pet = magicPets.find((each) => Number(each.PropId) === PropId);
    const next = Number(pet?.NextPropId);
    if (!pet || !next) throw new Refusal('它已经是最终形态啦');
    if (!player.props[PropId]) throw new Refusal('你还没有这只魔宠');
    if (player.props[next]) throw new Refusal(`你已经有${goods[next].Name}啦，不用再升级一只~`);
    if (player.level < Number(pet.UserLevel)) throw new Refusal(`玩家需要达到${pet.UserLevel}级`);
    if (player.roleLevel < Number(pet.RoleLevel)) throw new Refusal(`冒险家需要达到${pet.RoleLevel}级`);
    changeMoney(session, -Number(pet.Coin));
    changeProps(session, [
      { PropID: PropId, Change: -1 },
      { PropID: next, Change: 1 },
    ]);
    const { home } = player;
    if (home.magicPet === PropId) home.magicPet = next;
    if (home.hunt?.pet === PropId) home.hunt.pet = next;
    return {};
  },
} satisfies Answers<'bag'>;

/** Uses up a prop, and gives what it brings. */
function useUp(session: Session, id: number): PropSwitch {
  const stamina = staminaOf[id];
  const coins = coinsFor(id);
  const Awards = id === TREASURE_MAP ? treasure() : [];
  if (!stamina && !coins && !Awards.length && !HELPERS.includes(id))
    throw new Refusal('这个道具不能直接使用');
  changeProps(session, [{ PropID: id, Change: -1 }, ...Awards]);
  if (stamina) changeStamina(session, stamina);
  if (coins) changeMoney(session, coins);
  return { ...(coins && { GoldChange: coins }), ...(Awards.length && { Awards }) };
}
