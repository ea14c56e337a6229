/** Skeleton of a role -> suit -> the slots that show it. */
export const dressData: Record<string, Record<string, string[]>> = {};
