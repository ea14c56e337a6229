import { fingers } from '../pointer';
import { stage } from '../stage';
import { canvas, toPage } from './surface';

const onStage = (event: { clientX: number; clientY: number }) =>
  toPage.applyInverse({ x: event.clientX, y: event.clientY });

/** Tells the engine of the player's fingers, mouse and keys. */
export function listenToPlayer() {
  canvas.addEventListener('pointerdown', (event) => {
    // A text field keeps the focus until something else is tapped.
    (document.activeElement as HTMLElement | null)?.blur?.();
    const { x, y } = onStage(event);
    fingers.press(x, y, event.pointerId);
  });
  // Moves and releases count wherever they happen, also outside the page.
  addEventListener('pointermove', (event) => {
    const { x, y } = onStage(event);
    fingers.move(x, y, event.pointerId);
  });
  addEventListener('pointerup', (event) => {
    const { x, y } = onStage(event);
    fingers.release(x, y, event.pointerId, event.pointerType === 'mouse');
  });
  addEventListener('pointercancel', (event) => fingers.cancel(event.pointerId));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.addEventListener('wheel', (event) => {
    const { x, y } = onStage(event);
    fingers.wheel(x, y, -event.deltaY);
  });
  listenToKeys();
}

/** Codes that some browsers tell in their own way. */
const KEY_CODES: Record<string, number> = { Minus: 189, Period: 190, Slash: 191, Quote: 222 };
/** Keys with an action of the browser's own that would disturb the game. */
const GAME_KEYS = new Set([8, 18, 32, 37, 38, 39, 40, 191, 222]);

function listenToKeys() {
  for (const type of ['keydown', 'keyup'] as const) {
    addEventListener(type, (event) => {
      const keyCode = KEY_CODES[event.code] ?? event.keyCode;
      const char = event.key.length === 1 ? event.key : '';
      const typing = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
      if (!typing && GAME_KEYS.has(keyCode)) event.preventDefault();
      const key = { keyCode, char, repeat: event.repeat };
      stage.emit(type, key);
      const types = type === 'keydown' && (char || keyCode === 13) && !event.ctrlKey && !event.metaKey;
      if (types) stage.emit('keypress', key);
    });
  }
}
