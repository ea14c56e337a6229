/** What the diamond tree grows on each of its levels. The last one is never full. */
export const TREE_GROWTH = [160, 300, 600, 880, 9_999_999];
