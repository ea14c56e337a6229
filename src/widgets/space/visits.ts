import type { HouseEvent } from '../../net/protocol/house';

/** What somebody did at the player's home, by `EventType`. */
const DEEDS: Record<number, string> = { 2: '来帮你浇水了', 3: '收取了你的钻石' };

export const deedOf = ({ EventType }: Pick<HouseEvent, 'EventType'>) => DEEDS[EventType] ?? '来过你的小岛';

/** "3-5 9:07" */
export function visitTime({ CreateTime }: HouseEvent) {
  const time = new Date(CreateTime.replaceAll('-', '/'));
  const minutes = `${time.getMinutes()}`.padStart(2, '0');
  return `${time.getMonth() + 1}-${time.getDate()} ${time.getHours()}:${minutes}`;
}
