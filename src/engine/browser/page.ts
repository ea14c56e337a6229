import { assign } from '../assign';
import { lookForRenewal } from '../load/renewal';
import { Page } from '../page';
import { canvas, isTouched } from './surface';

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** A second way back leaves the game when it comes this soon after the first one, in ms. */
const LEAVES_WITHIN = 3000;

/** The real web page around the game. */
export class BrowserPage extends Page {
  /** The game itself loads another page. */
  private isLeaving = false;

  constructor() {
    super();
    document.addEventListener('visibilitychange', () => {
      this.hidden = document.hidden;
      this.emit('visibility');
    });
    window.addEventListener('online', () => this.emit('online'));
    window.addEventListener('beforeunload', (event) => {
      if (!this.isLeaving && this.hasUnsaved()) event.preventDefault();
      // The new address may only have brought a file, and the page stays.
      this.isLeaving = false;
    });
    // Code that comes later didn't come. The page names the code that it begins with.
    window.addEventListener('vite:preloadError', () => {
      const code = document.querySelector('script[type=module]')?.getAttribute('src');
      if (code) lookForRenewal('/', code);
    });
  }

  override reload() {
    this.isLeaving = true;
    location.reload();
  }

  override started() {
    document.getElementById('starting')?.remove();
  }

  override get address() {
    return location.href;
  }

  override parameter(name: string) {
    return new URLSearchParams(location.search).get(name);
  }

  override open(address: string) {
    if (isWebAddress(address)) window.open(address, '_blank', 'noopener');
  }

  override goTo(address: string) {
    if (!isWebAddress(address)) return;
    this.isLeaving = true;
    location.assign(address);
  }

  override holdBack(held: () => void) {
    // A page that is loaded anew still has its second place in the history.
    const hold = () => history.state?.isHeld || history.pushState({ isHeld: true }, '');
    hold();
    window.addEventListener('popstate', () => {
      held();
      setTimeout(hold, LEAVES_WITHIN);
    });
  }

  override save(download: string, href: string) {
    assign(document.createElement('a'), { download, href }).click();
  }

  override get isTouched() {
    return isTouched();
  }

  override get fullScreen() {
    return !!document.fullscreenElement;
  }
  override set fullScreen(on: boolean) {
    const done = on ? document.documentElement.requestFullscreen?.() : document.exitFullscreen?.();
    done?.catch(() => {});
  }

  override set cursor(shape: string) {
    canvas.style.cursor = shape;
  }
}
