/**
 * The nine bosses of the week, in the order in which they have to be beaten: a name, a figure, its scale, and how it
 * leaves.
 */
export const BOSSES = [
  { name: '獠牙叉猪兽', file: 'boss_ztfs', scale: 0.5, flight: 'run' },
  { name: '甜心蛋糕怪', file: 'boss_dx', scale: 0.6, flight: 'escape' },
  { name: '飞毯绒毛怪', file: 'boss_my', scale: 0.5, flight: 'escape' },
  { name: '熔岩恐龙怪', file: 'boss_wg', scale: 0.6, flight: 'run' },
  { name: '烈火恐龙王', file: 'boss_hyl', scale: 0.5, flight: 'escape' },
  { name: '怪诞小丑师', file: 'boss_xc', scale: 0.5, flight: 'escape' },
  { name: '星际蓝童', file: 'boss_bsz', scale: 0.6, flight: 'escape' },
  { name: '蓝影浮妖', file: 'boss_sn', scale: 0.5, flight: 'escape' },
  { name: '黑金霸兽', file: 'boss_stg', scale: 0.5, flight: 'escape' },
] as const;

export const LAST_BOSS = BOSSES.length;

export const homeOf = (boss: number) => `img/bg/worldBoss/bg${boss}.jpg`;

const figure = (boss: number) => `newspine/unlimit/worldBoss/${BOSSES[boss - 1].file}`;
export const skeletonOf = (boss: number) => `${figure(boss)}.sk`;

/** All files that show a boss. */
export const filesOf = (boss: number) => [homeOf(boss), skeletonOf(boss), `${figure(boss)}.png`];
