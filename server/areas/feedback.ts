import type { Account } from '../Accounts';
import { logLines } from '../Allowance';
import { reportLine } from '../http/status';
import type { Answers } from '../socket/handlers';

function note({ id }: Account, title: string, text: string) {
  if (logLines.take(`${id}`)) console.log(`${title} ${id}: ${reportLine({ msg: text })}`);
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
