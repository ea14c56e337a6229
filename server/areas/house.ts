import { spaceOf, userInfoOf } from '../player/tell';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** The house of a player, to be looked at. */
export const house: Handlers = {
  'MySpace.Info'(_session, { AccountId }, { accounts }) {
    const owner = accounts.byId(AccountId);
    if (!owner) throw new Refusal('没有找到这个玩家');
    const { pets, dressUp } = owner.player;
    return {
      Data: {
        MySpace: spaceOf(owner),
        UserInfo: { ...userInfoOf(owner), Pets: pets },
        DressUp: dressUp,
        StealInfo: [],
      },
    };
  },

  'MySpace.EventLogs': () => ({ Data: [] }),
};
