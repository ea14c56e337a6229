import { warn } from '../log';
import type { GameNode } from '../node';

type NodeClass = new () => GameNode;

const classes = new Map<string, NodeClass>();

/** Makes a class known to layouts, which name it in `runtime`. */
export function REG(key: string, nodeClass: unknown) {
  classes.set(key, nodeClass as NodeClass);
}

export function classOf(key: string): NodeClass | undefined {
  const found = classes.get(key);
  if (!found) warn(`Layout: no class is registered under "${key}"`);
  return found;
}
