import { drawing, type Pictures } from '../drawing';
import { emoji } from '../emoji';
import { closing, page, panel, pill, ribbon, speech, speechAbove } from '../frames';
import { signButton } from '../signs';

/** Panels, buttons and signs of all dialogs. */
export const dialog: Pictures = {
  'popup_bg.png': () => panel(),
  'innerbg.png': () => page(),
  'msgbg.png': () => panel(100, 100, { radius: 30, line: 5, depth: 0 }),
  'next.png': () => signButton('on', 'orange', 52),
  'speech.png': () => speech(),
  'speechAbove.png': () => speechAbove(),
  'list_bg.png': () => page(72, 72, '#fff3d6', '#e8c284', 20),
  'list_bg_s.png': () => page(72, 72, '#fffbe8', '#ff9a1f', 20),
  'title_orange.png': () => ribbon('orange'),
  'title_warn.png': () => ribbon('red'),
  'yellowBtn.png': () => pill('orange'),
  'greenbtn.png': () => pill('green'),
  'bluebtn.png': () => pill('blue'),
  'closebtn.png': () => closing(),
  'msgicon.png': () => drawing(64, 64, emoji('bell', 32, 32, 60)),
  'star.png': () => drawing(56, 56, emoji('star', 28, 28, 54)),
  'star_g.png': () => drawing(56, 56, emoji('star', 28, 28, 54, { colour: 0, light: 1.05, opacity: 0.7 })),
};
