import { type Account, Accounts } from '../../server/Accounts';
import { handlers } from '../../server/areas';
import type { Answer } from '../../server/socket/handlers';
import { isDoneOnce } from '../../src/net/protocol';

/**
 * What players change of themselves is kept with the answer. Changes of others get lost when the operation forgets to
 * keep them, and nobody notices while those others are there: here it is noticed. Of what waits for something, only the
 * beginning is watched.
 */
const forgotten = new Set<string>();
const kept = new Set<Account>();

const { save } = Accounts.prototype;
Accounts.prototype.save = function (account) {
  kept.add(account);
  return save.call(this, account);
};

const textOf = ({ player }: Account) => JSON.stringify(player);

for (const [path, answer] of Object.entries(handlers) as [string, Answer<never>][]) {
  if (!isDoneOnce(path)) continue;
  const watched: Answer<never> = (session, fields, world) => {
    const others = world.accounts.list().filter((each) => each !== session.account);
    const before = others.map(textOf);
    kept.clear();
    const answered = answer(session, fields, world);
    if (others.some((other, i) => !kept.has(other) && textOf(other) !== before[i])) forgotten.add(path);
    return answered;
  };
  Object.assign(handlers, { [path]: watched });
}

export function expectOthersKept() {
  const paths = [...forgotten].join(', ');
  forgotten.clear();
  if (paths) throw new Error(`${paths}: another player is changed and not kept. Call accounts.keep(other)`);
}
