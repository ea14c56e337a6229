import { assign } from '../assign';
import type { GameNode } from '../node';
import type { FrameElement } from '../pageFrame';
import { keepOver } from './over';

/** A film that is over leaves its last picture free of the browser's own bar. A tap plays it again. */
function clearAtEnd(this: HTMLIFrameElement) {
  // Other sites don't let us in.
  const film = this.contentDocument?.querySelector('video');
  if (!film) return;
  film.addEventListener('ended', () => {
    film.controls = false;
  });
  film.addEventListener('click', () => {
    if (!film.ended) return;
    film.controls = true;
    film.play();
  });
}

export function openFrame(over: GameNode): FrameElement {
  const frame = document.createElement('iframe');
  // Behind a wholly opaque frame some browsers leave out a part of the canvas, and take that part from the wrong end.
  assign(frame.style, { border: 'none', background: '#fffaf0', opacity: '0.999' });
  frame.allow = 'autoplay; fullscreen';
  frame.hidden = true;
  frame.addEventListener('load', clearAtEnd);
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
