import type { Reward } from '../../src/core/reward';
import { type AdventurerLevel, adventurerLevels } from '../../src/core/tables/adventurerLevels';
import type { Session } from '../socket/Session';
import { sendMail } from './mail';
import { thisWeek } from './week';

const inOne = (levels: AdventurerLevel[]) =>
  levels.reduce<Required<Pick<Reward, 'Coin' | 'Diamond' | 'Props'>>>(
    (sum, { weekly: { Coin = 0, Diamond = 0, Props = [] } = {} }) => ({
      Coin: sum.Coin + Coin,
      Diamond: sum.Diamond + Diamond,
      Props: [...sum.Props, ...Props],
    }),
    { Coin: 0, Diamond: 0, Props: [] },
  );

/** A letter a week brings what all adventurer's levels so far promise; a new level sends its own at once. */
export function sendPrivileges(session: Session) {
  const { player, now } = session;
  const week = thisWeek(session);
  const { privileges: sent = 1 } = week;
  if (player.roleLevel <= sent) return;
  const levels = Array.from({ length: player.roleLevel - sent }, (_, i) => adventurerLevels[sent + 1 + i]);
  const text = `${adventurerLevels[player.roleLevel].name}，这是你本周的特权，祝你冒险顺利！`;
  sendMail(player, now(), { from: '冒险家协会', text, awards: inOne(levels) });
  week.privileges = player.roleLevel;
}
