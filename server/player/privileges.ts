import { adventurerLevels } from '../../src/core/tables/adventurerLevels';
import type { Session } from '../socket/Session';
import { sendMail } from './mail';
import { thisWeek } from './week';

/** Each adventurer's level up to the player's brings a letter a week; a new level its first one at once. */
export function sendPrivileges(session: Session) {
  const { player, now } = session;
  const week = thisWeek(session);
  for (let level = 1 + (week.privileges ?? 1); level <= player.roleLevel; level++) {
    const { name, privilege, weekly } = adventurerLevels[level];
    const text = `${name}，这是你本周的特权：${privilege}。`;
    sendMail(player, now(), { from: '冒险家协会', text, awards: weekly });
  }
  week.privileges = player.roleLevel;
}
