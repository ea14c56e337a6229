/*
 * Turns fragments and coins into goods, and goods back into parts. The two Show requests list what
 * is possible, and the other two check the request again for themselves before they change
 * anything. Money and props change through the shared gains functions, and each reply tells what
 * was gained.
 */
import { partsOf, recipes } from '../../content/tables/craft';
import { goods } from '../../content/tables/goods';
import type { Reward } from '../../src/core/reward';
import { isOnceOnly } from '../../src/core/rules/goods';
import { prices } from '../../src/core/tables/prices';
import type { Recipe } from '../../src/net/protocol/craft';
import { changeMoney, changeProps } from '../player/gains';
import type { Player } from '../player/Player';
import { fits, isInUse } from '../player/wardrobe';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** How many the player can take apart: what is worn stays whole. */
const spare = (player: Player, id: number) => (player.props[id] ?? 0) - (isInUse(player, id) ? 1 : 0);

/** Making things of fragments, and taking them apart. */
export const craft = {
  'SynDec.SynthesisShow'({ player }) {
    const Data: Record<string, Recipe[]> = {};
    for (const { good, fragment, size } of recipes.values()) {
      // Goods that don't fit the player's role are left out; the rest are grouped under the id of
      // the fragment they are made of.
      if (!fits(good, player.roleId)) continue;
      Data[fragment] ??= [];
      Data[fragment].push({ PropId: good.PropId, PropName: good.Name, Level: good.Level, Num: size });
    }
    return { Data };
  },

  'SynDec.Synthesis'(session, { PropId, Num }) {
    const { props, roleId } = session.player;
    const recipe = recipes.get(PropId);
    // One thing is made at a time, so any Num but 1 is refused along with unknown recipes.
    if (!recipe || !fits(recipe.good, roleId) || Num !== 1) throw new Refusal('这个物品不能合成');
    if (props[PropId] && isOnceOnly(recipe.good.ModuleId)) throw new Refusal('你已经拥有它啦，换一个合成吧~');
    const { fragment, size } = recipe;
    // Fragments are counted before coins are taken, so this refusal costs nothing.
    if ((props[fragment] ?? 0) < size) throw new Refusal('道具数量不足!');
    changeMoney(session, -prices.craft.coins);
    const made = { PropID: PropId, Change: 1 };
    changeProps(session, [{ PropID: fragment, Change: -size }, made]);
    return { Data: { Props: [made] } };
  },

  'SynDec.DecompositionShow': ({ player }) => ({
    Data: Object.keys(player.props).flatMap((id) => {
      const good = goods[Number(id)];
      const ResolveInfo = good && partsOf(good);
      // Worn goods count one less: of 3 with one in use 2 are listed, and a single worn one isn't
      // listed at all.
      const PropNum = spare(player, Number(id));
      if (!ResolveInfo || PropNum <= 0) return [];
      return [{ PropId: good.PropId, PropName: good.Name, PropNum, Level: good.Level, ResolveInfo }];
    }),
  }),

  'SynDec.Decomposition'(session, { PropId, Num }) {
    const parts = goods[PropId] && partsOf(goods[PropId]);
    if (!parts) throw new Refusal('这个物品不能分解');
    // All amounts below are multiplied by Num, so it must be at least 1; a negative one would turn
    // gains into losses and the reverse.
    if (Num < 1 || Num > spare(session.player, PropId)) throw new Refusal('没有这么多可以分解的物品');
    const { Coin = 0, Diamond = 0, Stone = 0, ResolveProp: prop } = parts;
    // Parts are given per piece: 2 fragments each, for 3 pieces, make 6.
    const Props = prop ? [{ PropID: prop.PropId, Change: prop.Num * Num }] : [];
    const reward: Reward = { Coin: Coin * Num, Diamond: Diamond * Num, Stone: Stone * Num, Props };
    if (Coin || Diamond || Stone) changeMoney(session, Coin * Num, Diamond * Num, Stone * Num);
    // The goods go and their fragments come in a single change.
    changeProps(session, [{ PropID: PropId, Change: -Num }, ...Props]);
    return { Data: reward };
  },
} satisfies Answers<'craft'>;
