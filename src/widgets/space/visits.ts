/*
 * Turns a visit record into a line of text and a short time; unlisted event types get a general
 * text without a colour.
 */
import type { HouseEvent } from '../../net/protocol/house';

/** What somebody did at the player's home, by `EventType`. */
const DEEDS: Record<number, { text: string; color?: string }> = {
  2: { text: '来帮你浇水了', color: '#3f9c24' },
  3: { text: '收取了你的钻石', color: '#1f7fd0' },
};

export const deedOf = ({ EventType }: Pick<HouseEvent, 'EventType'>) =>
  DEEDS[EventType] ?? { text: '来过你的小岛' };

/** "3-5 9:07" */
export function visitTime({ CreateTime }: HouseEvent) {
  // Slashes, because not every browser parses dashes followed by a time.
  const time = new Date(CreateTime.replaceAll('-', '/'));
  const minutes = `${time.getMinutes()}`.padStart(2, '0');
  return `${time.getMonth() + 1}-${time.getDate()} ${time.getHours()}:${minutes}`;
}
