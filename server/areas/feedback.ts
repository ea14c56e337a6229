import { reportLine } from '../http/status';
import type { Answers } from '../socket/handlers';

/** What players tell the operators stands in the server's log. Statistics are taken and not kept. */
export const feedback = {
  'Account.Proposal'({ account }, { Content }) {
    console.log(`Proposal of ${account.id}: ${reportLine({ msg: Content })}`);
    return {};
  },

  'Monite.BugUp'({ account }, { WordEn, Info, Remarks }) {
    console.log(`Mistake found by ${account.id}: ${reportLine({ msg: [WordEn, Info, Remarks].join(' ') })}`);
    return {};
  },

  'Monite.SpellTimeUp': () => ({}),
  'Monite.ChivoxSNUp': () => ({}),
} satisfies Answers<'feedback'>;
