import type { GameNode } from '../node';
import { toPage } from './surface';

/** Lays an element of the page exactly over a node, turned and scaled with it. */
export function layOver(element: HTMLElement, node: GameNode) {
  const { a, b, c, d, tx, ty } = toPage.clone().append(node.matrixIn());
  Object.assign(element.style, {
    position: 'fixed',
    left: '0',
    top: '0',
    width: `${node.width}px`,
    height: `${node.height}px`,
    boxSizing: 'border-box',
    transformOrigin: '0 0',
    transform: `matrix(${[a, b, c, d, tx, ty].join()})`,
  });
}
