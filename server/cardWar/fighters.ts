import type { CardPlayer } from '../../src/core/cardRecords';
import { cardWar, ROBOT } from '../../src/core/rules/cardWar';
import { changeMoney } from '../player/gains';
import { today } from '../player/limits';
import type { Player } from '../player/Player';
import { takeTime } from '../player/pace';
import { powerOf } from '../rules/power';
import type { Session } from '../socket/Session';
import { PAID_WARS, PRIZES, WAR, WINS_OVER_ONE } from './settings';

/** Training against the robot, or a match against another player. */
export type Kind = 'training' | 'match';

export const scoreOf = ({ cardWar }: Player) => cardWar?.score ?? 0;

/** A player as the opponent sees them. */
export const fighterOf = ({ account: { id, player } }: Session): CardPlayer => ({
  AccountId: id,
  RealName: player.name,
  Level: player.level,
  Ce: powerOf(player),
  HeadPortrait: player.headPortrait,
  RoleId: player.roleId,
  AvatarBox: player.avatarBox,
  CardGameScore: scoreOf(player),
  Blood: WAR.blood,
  PetInfo: { PetModelId: player.pets[0]?.PetModelId ?? 101, PetLevel: player.pets[0]?.PetLevel ?? 1 },
});

/** The portrait of the machine king: no player's role looks like it. */
const ROBOT_FACE = '2-31';

/** The robot is as strong as the player who trains with it. */
export const robotFor = (fighter: CardPlayer): CardPlayer => ({
  ...fighter,
  AccountId: ROBOT,
  RealName: '铁皮小强',
  HeadPortrait: ROBOT_FACE,
  RoleId: 101,
  AvatarBox: '',
  PetInfo: { ...fighter.PetInfo, PetModelId: 101 },
});

/** What a war that wasn't fought changes. */
export const NOTHING = { Awards: { Score: 0, Coin: 0 }, Upgrade: 0 };

/**
 * What a war changes for a player: their score, with it the rank, and their purse. A war that ends in its first round
 * brings nothing, and so does one that came too soon after others: two friends could give up by turns. They could do so
 * slowly, too, so only the first victories of a day over the same player, or the robot, bring points. Who gives up loses
 * points all the same, as the game warns.
 */
export function reward(
  session: Session,
  kind: Kind,
  isWon: boolean,
  { round, known, opponent }: Record<'round' | 'known' | 'opponent', number>,
) {
  const { player } = session;
  const { won, lost } = PRIZES[kind];
  const isFought = round > 1 && takeTime(session, WAR.quickest);
  const earned = isWon ? won.coins : lost.coinsAWord * known;
  const day = today(session);
  const { paidWars = 0, beaten = [] } = day;
  const winsBefore = beaten.filter((id) => id === opponent).length;
  const scoreWon = isFought && winsBefore < WINS_OVER_ONE ? won.score : 0;
  const score = isWon ? scoreWon : lost.score;
  if (isWon && scoreWon) day.beaten = [...beaten, opponent];
  const coins = isFought && paidWars < PAID_WARS ? earned : 0;
  const before = scoreOf(player);
  const after = Math.max(before + score, 0);
  player.cardWar = { score: after };
  if (coins) {
    day.paidWars = paidWars + 1;
    changeMoney(session, coins);
  }
  const CardGameLevel = cardWar.getDanLevelByScore(after);
  const Upgrade = CardGameLevel - cardWar.getDanLevelByScore(before);
  return { Awards: { Score: after - before, Coin: coins }, Upgrade, CardGameScore: after, CardGameLevel };
}
