/** Skeleton of a role -> suit -> the slots that show it. What is not worn is emptied. */
export type DressData = Record<string, Record<string, string[]>>;

export const dressData: DressData = {};
