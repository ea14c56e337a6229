import type { PropGain, Reward } from '../../src/core/reward';
import type { Player } from './Player';

/** What lies in a letter, to be claimed once. */
type Enclosed = Pick<Reward, 'Coin' | 'Diamond' | 'Exp' | 'Props'>;

export interface Letter {
  id: number;
  from: string;
  text: string;
  at: number;
  awards?: Enclosed;
  isClaimed?: boolean;
}

const MOST_LETTERS = 50;

export const isClaimable = ({ awards, isClaimed }: Letter) => !!awards && !isClaimed;

/** Letters that call: they came while the player was away, or hold something. */
export const newLetters = ({ mail, seenAt = Number.POSITIVE_INFINITY }: Player) =>
  mail.filter((letter) => isClaimable(letter) || letter.at > seenAt);

/** Puts a letter from the system into the player's box: `sendMail(player, now, { text: '...', awards: { Coin: 900 } })`. */
export function sendMail(
  player: Player,
  now: number,
  { from = '词屿邮差', ...letter }: { from?: string; text: string; awards?: Enclosed },
) {
  const id = 1 + (player.mail[0]?.id ?? 0);
  player.mail.unshift({ id, from, at: now, ...letter });
  // The oldest letters go, but none that is still to be claimed, nor the one that has just come.
  const oldest = () => player.mail.findLastIndex((letter) => !isClaimable(letter));
  while (player.mail.length > MOST_LETTERS && oldest() > 0) player.mail.splice(oldest(), 1);
}

/** One letter brings several rewards; there is none without any. */
export function sendRewards(
  player: Player,
  now: number,
  { rewards, ...letter }: { from?: string; text: string; rewards: Enclosed[] },
) {
  const awards: Enclosed & { Props: PropGain[] } = { Coin: 0, Diamond: 0, Props: [] };
  for (const { Props = [], ...values } of rewards) {
    awards.Props.push(...Props);
    for (const [key, amount] of Object.entries(values) as [keyof typeof values, number][])
      awards[key] = (awards[key] ?? 0) + amount;
  }
  if (rewards.length) sendMail(player, now, { ...letter, awards });
}
