/**
 * Texts are measured late: many properties change at once, and only the last state counts. Whoever reads a size
 * or a place, and the renderer, settles them first, so that nobody sees the difference.
 */
export interface Unsettled {
  settle(): void;
}

const waiting = new Set<Unsettled>();

export function settleLater(node: Unsettled) {
  waiting.add(node);
}

export function settled(node: Unsettled) {
  waiting.delete(node);
}

export function settleAll() {
  if (!waiting.size) return;
  for (const node of waiting) node.settle();
  waiting.clear();
}
