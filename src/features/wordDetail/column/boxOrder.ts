import { storage } from '../../../core/storage';

/** A kind of box in the player's order. Kept as it is between runs. */
export interface SortItem {
  label: string;
  /** One of `SortType`. */
  index: number;
  /** Names of the boxes, by `SortType`. */
  iconState: boolean | 1 | 0;
}

const KEY = 'sortListData';

/** By `SortType`. */
const LABELS = [
  ...['词根助记', '完整释义', '例句', '单词变形', '词组', '英英释义'],
  ...['派生词', '同根词', '近义词', '反义词', '形近词', '助记'],
];

const usualOrder = (): SortItem[] => LABELS.map((label, index) => ({ label, index, iconState: 1 }));

/** A stored order counts only when it has each kind once. */
export function loadOrder(): SortItem[] {
  const stored = readStored();
  const kinds = new Set(stored.map((item) => item?.index));
  if (stored.length === LABELS.length && LABELS.every((_, index) => kinds.has(index)))
    return stored.map((item) => ({ ...item, label: LABELS[item.index] }));
  storage.removeItem(KEY);
  return usualOrder();
}

function readStored(): SortItem[] {
  try {
    const stored = JSON.parse(storage.getItem(KEY) ?? '[]');
    return Array.isArray(stored) ? stored : [];
  } catch {
    return [];
  }
}

export const saveOrder = (order: readonly SortItem[]) => storage.setItem(KEY, JSON.stringify(order));

/** Moves one kind within the list itself; the others close up behind it. */
export function moveItem(order: SortItem[], from: number, to: number) {
  order.splice(to, 0, ...order.splice(from, 1));
}
