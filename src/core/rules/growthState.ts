/** How far a player is with a task of the growth guide. */
export enum GrowthState {
  Open = 0,
  Done = 1000,
  Paid = 2000,
}
