import { titles } from './titles';

/** "魔法森林/05关", or in a battle "魔法森林/05关(朗读模式)". The levels of island 0 ask what the player got wrong. */
export function levelTitle(island: number, level: number, battle?: string) {
  if (island === 0 && level === 2) return '错题本模式';
  const title = `${titles.getIslandName(island || 1)}/${String(level).padStart(2, '0')}关`;
  return battle ? `${title}(${battle})` : title;
}
