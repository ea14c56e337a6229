/*
 * Ties each skin's prop id to its suit and to the roles that may wear it, and answers whether a
 * role may wear a skin.
 */
import type { Suit } from './dressData';

interface SkinSuit {
  suit: Suit;
  roles: readonly number[];
}

const [BOYS, GIRL] = [[101, 103], [102]];

/** A skin is a whole suit that not every role has. By prop id. */
export const skinSuits: Record<number, SkinSuit | undefined> = {
  1104: { suit: 'MFS', roles: BOYS },
  1105: { suit: 'SDQS', roles: BOYS },
  1106: { suit: 'SDQS', roles: GIRL },
  1107: { suit: 'HY', roles: GIRL },
  1108: { suit: 'ZS', roles: GIRL },
  1109: { suit: 'MFS', roles: GIRL },
  1110: { suit: 'ZS', roles: BOYS },
  1111: { suit: 'SDQS', roles: BOYS },
  1112: { suit: 'JY', roles: GIRL },
  1113: { suit: 'JY', roles: BOYS },
  1114: { suit: 'MFS', roles: BOYS },
};

/**
 * An id outside the table gives false. Skin 1106 lists role 102 alone, so role 101 gets false.
 */
export const hasSkin = (role: number, skin: number) => !!skinSuits[skin]?.roles.includes(role);
