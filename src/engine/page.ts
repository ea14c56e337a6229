import { Emitter } from './events';

/**
 * What the game asks of the web page around it. Emits "visibility" when the page is hidden or seen again, "online" when
 * the device has a network again, and "renewed" when files have gone because the server has a new game.
 * This one does nothing, for tests; the browser's start puts a real one in its place.
 */
export class Page extends Emitter {
  hidden = false;

  reload() {}

  /** The game shows something by itself now: what the page said until then goes. */
  started() {}

  get address() {
    return '';
  }

  /** A parameter of the page's address. */
  parameter(_name: string): string | null {
    return null;
  }

  /** Opens an address in a new window. */
  open(_address: string) {}

  /** Leaves the game for another address. */
  goTo(_address: string) {}

  /** The first way back stays in the game and calls this; only a second way back soon after it leaves. */
  holdBack(_held: () => void) {}

  /** Before the player leaves or reloads the page while this is true, the browser asks. */
  hasUnsaved = () => false;

  /** Gives the player a file: a picture or the like as a data address. */
  save(_name: string, _content: string) {}

  /** Whether the player points with fingers: there may be no keyboard. */
  get isTouched() {
    return false;
  }

  get fullScreen() {
    return false;
  }
  set fullScreen(_on: boolean) {}

  set cursor(_shape: string) {}
}

export let page = new Page();

export function setPage(other: Page) {
  page = other;
}
