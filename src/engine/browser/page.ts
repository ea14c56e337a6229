import { assign } from '../assign';
import { Page } from '../page';
import { canvas, isTouched } from './surface';

const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** The real web page around the game. */
export class BrowserPage extends Page {
  constructor() {
    super();
    document.addEventListener('visibilitychange', () => {
      this.hidden = document.hidden;
      this.emit('visibility');
    });
  }

  override reload() {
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
    if (isWebAddress(address)) location.assign(address);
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
