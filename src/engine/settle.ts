/**
 * Texts are measured late, and panels look late at what lies in them: many things change at once, and only the last
 * state counts. Whoever reads a size or a place, and the renderer, settles them first, so that nobody sees the
 * difference.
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
  for (const node of waiting) {
    waiting.delete(node);
    node.settle();
  }
}
