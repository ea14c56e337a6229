import type { Reward } from '../../src/core/reward';
import { pay } from '../player/gains';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** The awards of the second and the third act of the opening story. */
const AWARDS: Record<string, Reward> = {
  v1000: { Coin: 300, Diamond: 10 },
  v1001: { Coin: 500, Diamond: 20 },
};

/** A player who watches the story again gets something for it, once. */
export const story = {
  'Account.RecVideoAward'(session, { AwardId }) {
    const { player } = session;
    if (!Object.hasOwn(AWARDS, AwardId)) throw new Refusal('没有这个礼物');
    player.storyAwards ??= [];
    if (player.storyAwards.includes(AwardId)) throw new Refusal('这个礼物已经领过啦');
    player.storyAwards.push(AwardId);
    pay(session, AWARDS[AwardId]);
    return { Data: AWARDS[AwardId] };
  },
} satisfies Answers<'story'>;
