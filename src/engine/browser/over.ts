import { assign } from '../assign';
import type { Remove } from '../events';
import type { GameNode } from '../node';
import { isSeen } from '../place';
import { onStep } from '../time/clock';
import { toPage } from './surface';

/** Keeps an element of the page exactly over a node, turned and scaled with it, and hidden while that is hidden. */
export function keepOver(element: HTMLElement, node: GameNode): Remove {
  const corner = { position: 'fixed', left: '0', top: '0', transformOrigin: '0 0' };
  assign(element.style, { ...corner, boxSizing: 'border-box' });
  let last = '';
  const follow = () => {
    const { a, b, c, d, tx, ty } = toPage.clone().append(node.matrixIn());
    const place = {
      width: `${node.width}px`,
      height: `${node.height}px`,
      transform: `matrix(${[a, b, c, d, tx, ty].join()})`,
      visibility: isSeen(node.display) ? 'visible' : 'hidden',
    };
    const now = Object.values(place).join();
    if (now !== last) assign(element.style, place);
    last = now;
  };
  follow();
  return onStep('draw', follow);
}
