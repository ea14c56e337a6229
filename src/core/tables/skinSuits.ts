import type { RoleSkeleton, Suit } from './dressData';

/** Skins are whole suits. By the figure that the shop shows: which role wears what. */
export const skinSuits: Record<string, [RoleSkeleton, Suit]> = {
  'duoluote fashi01': ['nanhai02', 'MFS'],
  'duoluote fashi02': ['nanhai01', 'MFS'],
  MX_BOSS_kameng01: ['nanhai02', 'SDQS'],
  MX_BOSS_kameng02: ['nanhai01', 'SDQS'],
  nvjianke: ['nvhai01', 'SDQS'],
  'duoluote duizhang': ['nvhai01', 'LQF'],
  nvjisi: ['nvhai01', 'ZS'],
  luxi: ['nvhai01', 'MFS'],
  jiesi01: ['nanhai02', 'ZS'],
  jiesi02: ['nanhai01', 'ZS'],
  lsssb01: ['nanhai02', 'SDQS'],
  lsssb02: ['nanhai01', 'SDQS'],
  nvzhu: ['nvhai01', 'LQF'],
  nanzhu01: ['nanhai02', 'LQF'],
  nanzhu02: ['nanhai01', 'LQF'],
  shushi01: ['nanhai02', 'MFS'],
  shushi02: ['nanhai01', 'MFS'],
};
