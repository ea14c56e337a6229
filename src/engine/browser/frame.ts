import { assign } from '../assign';
import type { GameNode } from '../node';
import type { FrameElement } from '../pageFrame';
import { keepOver } from './over';

export function openFrame(over: GameNode): FrameElement {
  const frame = document.createElement('iframe');
  // Behind a wholly opaque frame some browsers leave out a part of the canvas, and take that part from the wrong end.
  assign(frame.style, { border: 'none', background: '#fffaf0', opacity: '0.999' });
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
