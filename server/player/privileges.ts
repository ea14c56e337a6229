import { adventurerLevels } from '../../src/core/tables/adventurerLevels';
import type { Session } from '../socket/Session';
import { sendRewards } from './mail';
import { thisWeek } from './week';

/** A letter a week brings what all adventurer's levels so far promise; a new level sends its own at once. */
export function sendPrivileges(session: Session) {
  const { player, now } = session;
  const week = thisWeek(session);
  const { privileges: sent = 1 } = week;
  if (player.roleLevel <= sent) return;
  const levels = Array.from({ length: player.roleLevel - sent }, (_, i) => adventurerLevels[sent + 1 + i]);
  const rewards = levels.map(({ weekly = {} }) => weekly);
  const text = `${adventurerLevels[player.roleLevel].name}，这是你本周的特权，祝你冒险顺利！`;
  sendRewards(player, now(), { from: '冒险家协会', text, rewards });
  week.privileges = player.roleLevel;
}
