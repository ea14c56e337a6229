import { lift, liftPage } from './surface';

/** Between the field and the keyboard. */
const GAP = 12;

/** Moves the whole page up as far as a field needs that the keyboard of the screen would cover. Returns what ends it. */
export function keepAboveKeyboard(field: HTMLElement) {
  const view = window.visualViewport;
  if (!view) return () => {};
  const follow = () => {
    const bottom = field.getBoundingClientRect().bottom + lift + GAP;
    liftPage(Math.max(0, bottom - view.offsetTop - view.height));
  };
  view.addEventListener('resize', follow);
  return () => {
    view.removeEventListener('resize', follow);
    liftPage(0);
    // An iPad moves the page by itself, and may leave it there. No finger could bring it back.
    scrollTo(0, 0);
  };
}
