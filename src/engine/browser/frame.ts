import { assign } from '../assign';
import type { GameNode } from '../node';
import type { FrameElement } from '../pageFrame';
import { keepOver } from './over';

const GROUND = '#fffaf0';

/** A film fills the page that the browser makes for it. One that is over shows no bar, and a tap plays it again. */
function suitFilm(this: HTMLIFrameElement) {
  // The page of another site can't be changed from here.
  const film = this.contentDocument?.querySelector('video');
  if (!film) return;
  // Browsers make the page around a film black.
  film.ownerDocument.body.style.background = GROUND;
  film.addEventListener('ended', () => {
    film.controls = false;
  });
  film.addEventListener('click', () => {
    if (!film.ended) return;
    film.controls = true;
    film.play();
  });
}

/** A page may take its time: a film that nobody has asked for before is made first. */
const WAITING = `${GROUND} center / 72px no-repeat url("data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" fill="none" stroke-width="6" stroke-linecap="round">
    <circle cx="24" cy="24" r="18" stroke="#ffe2b0"/>
    <path d="M24 6a18 18 0 0 1 18 18" stroke="#ffa42b">
      <animateTransform attributeName="transform" type="rotate" from="0 24 24" to="360 24 24" dur="1s" repeatCount="indefinite"/>
    </path>
  </svg>`,
)}")`;

export function openFrame(over: GameNode): FrameElement {
  const frame = document.createElement('iframe');
  // Behind a wholly opaque frame some browsers leave out a part of the canvas, and take that part from the wrong end.
  assign(frame.style, { border: 'none', background: GROUND, opacity: '0.999' });
  frame.allow = 'autoplay; fullscreen';
  frame.hidden = true;
  frame.addEventListener('load', suitFilm);
  frame.addEventListener('load', () => {
    frame.style.background = GROUND;
  });
  document.body.append(frame);
  const letGo = keepOver(frame, over);
  return {
    show(address) {
      frame.hidden = !address;
      frame.style.background = WAITING;
      frame.src = address || 'about:blank';
    },
    remove() {
      letGo();
      frame.remove();
    },
  };
}
