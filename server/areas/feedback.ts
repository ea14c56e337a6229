import type { Account } from '../Accounts';
import { Allowance } from '../Allowance';
import { oneLine } from '../log';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Apart from all else that fills the log: what parents write isn't lost because strangers send reports. */
const notes = new Allowance(20, 200);
/** The forms take as many characters. */
const LONGEST = 1000;

function note({ id }: Account, title: string, text: string) {
  if (!notes.take(`${id}`)) throw new Refusal('刚刚收到了很多留言，请一分钟后再发送');
  console.log(`${title} ${id}: ${oneLine(text, LONGEST)}`);
}

/** What players tell the operators stands in the server's log. Statistics are taken and not kept. */
export const feedback = {
  'Account.Proposal'({ account }, { Content }) {
    note(account, 'Proposal of', Content);
    return {};
  },

  'Monite.BugUp'({ account }, { WordEn, Info, Remarks }) {
    note(account, 'Mistake found by', [WordEn, Info, Remarks].join(' '));
    return {};
  },

  'Monite.SpellTimeUp': () => ({}),
  'Monite.ChivoxSNUp': () => ({}),
} satisfies Answers<'feedback'>;
