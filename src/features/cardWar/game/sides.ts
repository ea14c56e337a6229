/** Where cards come from, and where taken cards go. */
export const SIDES = { self: { x: 150, y: 330 }, other: { x: 1150, y: 330 } };
export const DECK = { x: 78, y: 486 };
