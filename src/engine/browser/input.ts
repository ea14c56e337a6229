import { type KeyEvent, keys } from '../keys';
import { fingers } from '../pointer';
import { canvas, toPage } from './surface';

const onStage = (event: { clientX: number; clientY: number }) =>
  toPage.applyInverse({ x: event.clientX, y: event.clientY });

/** Tells the engine of the player's fingers, mouse and keys. */
export function listenToPlayer() {
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button) return;
    // A text field keeps the focus until something else is tapped.
    (document.activeElement as HTMLElement | null)?.blur?.();
    // Moves and releases count wherever they happen, also outside the page or over a frame in it.
    canvas.setPointerCapture(event.pointerId);
    const { x, y } = onStage(event);
    fingers.press(x, y, event.pointerId);
  });
  addEventListener('pointermove', (event) => {
    const { x, y } = onStage(event);
    fingers.move(x, y, event.pointerId);
  });
  addEventListener('pointerup', (event) => {
    if (event.button) return;
    const { x, y } = onStage(event);
    fingers.release(x, y, event.pointerId, event.pointerType === 'mouse');
  });
  addEventListener('pointercancel', (event) => fingers.cancel(event.pointerId));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.addEventListener('wheel', (event) => {
    const { x, y } = onStage(event);
    fingers.wheel(x, y, -event.deltaY * (event.deltaMode ? LINE : 1));
  });
  listenToKeys();
}

/** Some browsers count the turns of a wheel in lines. */
const LINE = 30;

/** Codes that some browsers tell in their own way. */
const KEY_CODES: Record<string, number> = { Minus: 189, Period: 190, Slash: 191, Quote: 222 };
const COMPOSING = 229;
/** Keys with an action of the browser's own that would disturb the game. */
const GAME_KEYS = new Set([8, 18, 32, 37, 38, 39, 40, 191, 222]);

function listenToKeys() {
  addEventListener('keydown', (event) => {
    const key = keyOf(event);
    if (key) keys.press(key, event.ctrlKey || event.metaKey);
  });
  addEventListener('keyup', (event) => {
    const key = keyOf(event);
    if (key) keys.release(key);
  });
}

/** Nothing while a Chinese word is being written: those keys mean something only to the page's own field. */
function keyOf(event: KeyboardEvent): KeyEvent | undefined {
  if (event.isComposing || event.keyCode === COMPOSING || !event.key) return;
  const keyCode = KEY_CODES[event.code] ?? event.keyCode;
  const typing = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
  if (!typing && GAME_KEYS.has(keyCode)) event.preventDefault();
  return { keyCode, char: event.key.length === 1 ? event.key : '', repeat: event.repeat };
}
