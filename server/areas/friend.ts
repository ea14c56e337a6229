import type { Handlers } from '../socket/handlers';

/** Nobody can ask for a friendship yet, so nobody has one. */
export const friend: Handlers = {
  'MyFriend.ApplyListCompress': () => ({ Data: [] }),
  'MyFriend.ListCompress': () => ({ Data: [] }),
};
