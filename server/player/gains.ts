/*
 * Changes a player's stamina, money, props and experience, and pushes the results to the client. A
 * reward is split into its parts by `pay`, while `addExp` comes back to the stamina and money
 * functions for the gift of a new level. Costs are negative changes: too little money or too few
 * props throws a Refusal before anything is written, whereas stamina just stops at 0.
 */
import { homeLevels } from '../../content/tables/house';
import { props as texts } from '../../content/tables/props';
import type { PropGain, Reward } from '../../src/core/reward';
import { usedUp } from '../../src/core/rules/goods';
import { assign } from '../../src/engine/assign';
import { levelGift, withExp } from '../rules/experience';
import { growthTasks } from '../rules/growthTasks';
import { powerOf } from '../rules/power';
import { recovered } from '../rules/stamina';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import type { Player } from './Player';
import { propOf } from './tell';

/** More than anybody earns; no total can grow out of it. */
const MOST = 999_999_999;
/**
 * Drops fractions and keeps the result from 0 to MOST: 12.9 becomes 12, and -3 becomes 0.
 */
const capped = (amount: number) => Math.min(Math.max(Math.trunc(amount), 0), MOST);

/**
 * House levels count from 1 and the list from 0, so level 1 reads entry 0.
 */
export const staminaLimit = ({ player }: Session) =>
  homeLevels.HouseConfigList[player.houseLevel - 1].StaminaLimit;

/** Stamina as it stands now, with what has grown back. */
export function refreshStamina(session: Session) {
  const { player } = session;
  player.stamina = recovered(player.stamina, staminaLimit(session), session.now());
  return player.stamina;
}

/**
 * What has grown back is added first, then the change is written into the player's own stamina
 * object. Nothing is refused here: 3 with a change of -5 leaves 0, so callers compare the amount
 * beforehand, as `finish` does.
 */
export function changeStamina(session: Session, change: number) {
  const stamina = refreshStamina(session);
  stamina.amount = capped(stamina.amount + change);
  session.push('Account.StaminaChange', staminaOf(session));
}

export const staminaOf = (session: Session) => ({
  Code: 200,
  Data: { CurrentStamina: refreshStamina(session).amount },
});

export function changeMoney(session: Session, coin: number, diamond = 0, stone = 0) {
  const { player } = session;
  // All three balances are checked before the first is written, so a refusal leaves every one as
  // it was.
  if (player.coin + coin < 0) throw new Refusal('金币不足！');
  if (player.diamond + diamond < 0) throw new Refusal('钻石不足！');
  if (player.stone + stone < 0) throw new Refusal('魂石不足！');
  player.coin = capped(player.coin + coin);
  player.diamond = capped(player.diamond + diamond);
  player.stone = capped(player.stone + stone);
  // The sign picks the total: a coin change of -30 adds 30 to `paid.coin`. Stones aren't counted.
  for (const [kind, change] of Object.entries({ coin, diamond }) as ['coin' | 'diamond', number][])
    player[change > 0 ? 'earned' : 'paid'][kind] += Math.abs(change);
  session.push('Money.Change', {
    Data: {
      TotalCoin: player.coin,
      ChangeCoin: coin,
      TotalDiamond: player.diamond,
      ChangeDiamond: diamond,
      TotalStone: player.stone,
    },
  });
}

function lackOf(id: number) {
  const prop = texts.find(({ Id }) => Number(Id) === id);
  return prop ? usedUp(prop) : '道具数量不足';
}

/** For trades that cost more than props: refuses before anything is taken. */
export function requireProps({ props }: Player, changes: PropGain[]) {
  // A prop the player has never had counts as 0, so a gain passes and a cost is refused.
  const missing = changes.find(({ PropID, Change }) => (props[PropID] ?? 0) + Change < 0);
  if (missing) throw new Refusal(lackOf(missing.PropID));
}

export function changeProps(session: Session, changes: PropGain[]) {
  const { props } = session.player;
  requireProps(session.player, changes);
  for (const { PropID, Change } of changes) props[PropID] = capped((props[PropID] ?? 0) + Change);
  session.push('Prop.Change', {
    ChangeProps: changes.map(({ PropID, Change }) => ({ ...propOf(PropID, props[PropID]), Change })),
  });
}

/** Tells of what a new level has opened. */
function tellGrowth(session: Session, levelBefore: number) {
  const { player } = session;
  // The player already has the new level here; a copy with the old one gives the tasks to compare
  // with, matched by their position.
  const before = growthTasks({ ...player, level: levelBefore }).Tasks;
  growthTasks(player).Tasks.forEach((task, i) => {
    if (task.Status !== before[i].Status) session.push('Account.MainTaskUpdate', { Data: task });
  });
}

/** Experience, and with each new level a gift. */
export function addExp(session: Session, gained: number) {
  const { player } = session;
  const { level, exp } = withExp(player, gained);
  // Several levels can come at once, and the gift is multiplied by their number.
  const risen = level - player.level;
  assign(player, { level, exp });
  const gift = { Coin: levelGift.coin * risen, Diamond: levelGift.diamond * risen };
  const AddStamina = levelGift.stamina * risen;
  session.push('Account.AddExp', {
    Data: {
      CurrentLevel: level,
      CurrentExp: exp,
      AddExp: gained,
      UpFlag: risen ? 1 : 0,
      ...(risen ? { AddStamina, Awards: gift } : {}),
    },
  });
  if (risen) {
    // `player.level` is overwritten by now, so the old level is worked out: risen by 2 to 6 gives
    // 4.
    tellGrowth(session, level - risen);
    changeStamina(session, AddStamina);
    changeMoney(session, gift.Coin, gift.Diamond);
  }
  tellPower(session);
}

/** Tells the player when they have become stronger. */
export function tellPower(session: Session) {
  const { player } = session;
  const power = powerOf(player);
  // A loss is stored without a message, and the next gain counts from there: 100, 80, then 90
  // tells of 10.
  if (power > player.power)
    session.push('Account.AddCe', { Data: { AddCe: power - player.power, CurrentCe: power } });
  player.power = power;
}

/** Pays a reward out and tells the client of every part of it. */
export function pay(
  session: Session,
  { Coin = 0, Diamond = 0, Stone = 0, Exp = 0, LiveNum = 0, Props }: Reward,
) {
  // Parts that are 0 or absent are skipped, so an empty reward pushes nothing.
  if (Coin || Diamond || Stone) changeMoney(session, Coin, Diamond, Stone);
  if (Props?.length) changeProps(session, Props);
  if (LiveNum) changeStamina(session, LiveNum);
  if (Exp) addExp(session, Exp);
}
