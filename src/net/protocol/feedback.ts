import { fleeting, grantedAnswer, int, named, op, quiet, text, textOrInt } from './schema';

/** Messages of players and their devices to the operators. */
export const feedback = {
  /** Sends a wish or feedback. */
  accountProposalRequest: op('Account.Proposal', { Content: text }),

  /** How long a word took to spell, in milliseconds. */
  spellTimeUpRequest: named(
    'SpellTime_Up',
    fleeting(
      'Monite.SpellTimeUp',
      {
        AccountId: int,
        BigId: textOrInt,
        Word: text,
        TotalTime: int,
        WordTime: int,
        LetterTime: int,
      },
      quiet(),
    ),
  ),
  /** A player's hint that a word's picture, voice or meaning is wrong. */
  moniteBugUpRequest: op(
    'Monite.BugUp',
    {
      AccountId: int,
      ModuleName: text,
      Info: text,
      WordCn: text,
      WordEn: text,
      Pic: text,
      Sound: text,
      Remarks: text,
    },
    grantedAnswer(),
    'MONITE_BUGUP_RESPONSE_MSG',
  ),
  /** The serial number that the speech engine has on this device. */
  moniteChivoxSNUp: fleeting(
    'Monite.ChivoxSNUp',
    { AccountId: int, DeviceId: text, ChivoxSN: text },
    quiet(),
  ),
};
