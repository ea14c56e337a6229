import type { FrameElement } from '../pageFrame';
import { layOver } from './over';

export function openFrame(): FrameElement {
  const frame = document.createElement('iframe');
  Object.assign(frame.style, { border: 'none', background: '#fffaf0' });
  frame.allow = 'autoplay; fullscreen';
  frame.hidden = true;
  document.body.append(frame);
  return {
    fit: (node) => layOver(frame, node),
    show(address) {
      frame.hidden = !address;
      frame.src = address || 'about:blank';
    },
    remove: () => frame.remove(),
  };
}
