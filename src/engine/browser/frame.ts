import { assign } from '../assign';
import type { GameNode } from '../node';
import type { FrameElement } from '../pageFrame';
import { keepOver } from './over';

export function openFrame(over: GameNode): FrameElement {
  const frame = document.createElement('iframe');
  assign(frame.style, { border: 'none', background: '#fffaf0' });
  frame.allow = 'autoplay; fullscreen';
  frame.hidden = true;
  document.body.append(frame);
  const letGo = keepOver(frame, over);
  return {
    show(address) {
      frame.hidden = !address;
      frame.src = address || 'about:blank';
    },
    remove() {
      letGo();
      frame.remove();
    },
  };
}
