import { type Account, Accounts } from '../../server/Accounts';
import { handlers } from '../../server/areas';
import type { Answer } from '../../server/socket/handlers';
import { Session } from '../../server/socket/Session';
import { isDoneOnce } from '../../src/net/protocol';

/**
 * Watches every operation that a test asks for, and tells of two slips that nobody would notice while the line is sound
 * and all players are there. Of what waits for something, only the beginning is watched.
 */
const slips = new Set<string>();

export function expectNoSlips() {
  const found = [...slips].join('\n');
  slips.clear();
  if (found) throw new Error(found);
}

const kept = new Set<Account>();
const { save } = Accounts.prototype;
Accounts.prototype.save = function (account) {
  kept.add(account);
  return save.call(this, account);
};

/** How often players were told of what they have now: money, things, stamina, experience. */
let news = 0;
const { push } = Session.prototype;
Session.prototype.push = function (...told) {
  news++;
  push.apply(this, told);
};

const textOf = ({ player }: Account) => JSON.stringify(player);

/** What players change of themselves is kept with the answer, but not what they change of others. */
const keepsOthers =
  (path: string, answer: Answer<never>): Answer<never> =>
  (session, fields, world) => {
    const others = world.accounts.list().filter((each) => each !== session.account);
    const before = others.map(textOf);
    kept.clear();
    const answered = answer(session, fields, world);
    if (others.some((other, i) => !kept.has(other) && textOf(other) !== before[i]))
      slips.add(`${path}: another player is changed and not kept. Call accounts.keep(other)`);
    return answered;
  };

/** What may be answered twice would also pay twice. */
const paysNothing =
  (path: string, answer: Answer<never>): Answer<never> =>
  (session, fields, world) => {
    const before = news;
    const answered = answer(session, fields, world);
    if (news > before)
      slips.add(`${path}: pays or costs, so it must be done once. Describe it with op, not with read`);
    return answered;
  };

for (const [path, answer] of Object.entries(handlers) as [string, Answer<never>][])
  Object.assign(handlers, { [path]: (isDoneOnce(path) ? keepsOthers : paysNothing)(path, answer) });
