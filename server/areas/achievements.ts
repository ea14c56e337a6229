import { pay } from '../player/gains';
import { noteLearners } from '../player/invitations';
import { claimable, medalsOf, standing, statistics } from '../rules/achievements';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Long-term goals, and the medals that they bring. */
export const achievements = {
  'Ach.Info'({ account, player }, _, { accounts }) {
    noteLearners(account, accounts);
    return {
      Data: {
        Level: player.level,
        MedalList: medalsOf(player).map((MedalConfId) => ({ MedalConfId })),
        RecStatusList: standing(player),
        Statistics: statistics(player),
      },
    };
  },

  'Ach.RecAwards'(session, { AchConfId }) {
    const { player } = session;
    const reached = claimable(player, AchConfId);
    if (!reached) throw new Refusal('成就还没有完成，或者已经领取过了');
    player.achieved.push(AchConfId);
    const [Coin, Diamond] = reached.Awards.split(',').map(Number);
    pay(session, { Coin, Diamond });
    return { Data: { Coin, Diamond, ...(reached.MedalId && { MedalId: reached.MedalId }) } };
  },
} satisfies Answers<'achievements'>;
