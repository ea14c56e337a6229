/*
 * Lists the player's letters and pays the awards attached to one. Both handlers work on
 * player.mail, and the letter itself carries the mark that it has been paid.
 */
import { pay } from '../player/gains';
import { isClaimable } from '../player/mail';
import { spokenDay } from '../rules/day';
import type { Answers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';

/** Letters from the system, newest first. */
export const mail = {
  'SysMsg.List': ({ player, now }) => ({
    Data: player.mail.map((letter) => ({
      Id: letter.id,
      FromName: letter.from,
      Content: letter.text,
      createtime: spokenDay(letter.at, now()),
      Awards: JSON.stringify(letter.awards ?? {}),
      RecFlag: isClaimable(letter) ? 0 : 1,
    })),
  }),

  'SysMsg.RecAwards'(session, { Id }) {
    const letter = session.player.mail.find(({ id }) => id === Id);
    // An unknown Id ends here too, with the same refusal as a letter without awards.
    if (!letter?.awards) throw new Refusal('这封信里没有奖励');
    if (letter.isClaimed) throw new Refusal('奖励已经领取过了');
    letter.isClaimed = true;
    pay(session, letter.awards);
    return {};
  },
} satisfies Answers<'mail'>;
