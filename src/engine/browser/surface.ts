import { CanvasRenderer, Container, Matrix, Rectangle, type Renderer, WebGLRenderer } from 'pixi.js';
import { assign } from '../assign';
import { showDetail } from '../load/files';
import { showAgain, uploadBy } from '../load/picture';
import { prepareToDraw } from '../sight';
import { drawBy } from '../snapshot';
import { DESIGN, stage } from '../stage';
import { onStep, wallClock } from '../time/clock';
import { makeContext } from './context';

/** Above the stage: it turns everything when the page is upright. The canvas element itself is never turned. */
const root = new Container();

/** From the stage to the page, in the page's own pixels. */
export const toPage = new Matrix();

export const canvas = document.createElement('canvas');

/** The stage finds what is touched by itself. */
const NO_EVENTS = { move: false, globalMove: false, click: false, wheel: false };

/** Milliseconds after which the graphics card lets go of texts and shapes that aren't drawn, as those of a hub under a word mode. */
const UNSEEN = { gcMaxUnusedTime: 5_000, gcFrequency: 2_000 };

/** Milliseconds within which a device that is turned has settled. */
const TURNING = 500;

async function makeRenderer(): Promise<Renderer> {
  // Each later change of its size costs as much as a new canvas.
  const size = realSize();
  assign(canvas, size);
  const context = makeContext(canvas) as WebGL2RenderingContext | null;
  const renderer = context ? new WebGLRenderer() : new CanvasRenderer();
  await renderer.init({
    ...UNSEEN,
    canvas,
    context,
    backgroundColor: '#74d4ff',
    eventFeatures: NO_EVENTS,
    ...size,
  });
  return renderer as Renderer;
}

export let renderer: Renderer;

/** One canvas over the whole page, in its real pixels, always landscape. */
export async function openSurface() {
  // A long press on an iPad selects what it can, and takes the finger from the game.
  const untouched = { touchAction: 'none', userSelect: 'none', webkitUserSelect: 'none' };
  assign(document.body.style, { margin: '0', overflow: 'hidden', ...untouched });
  assign(canvas.style, { position: 'fixed', left: '0', top: '0', touchAction: 'none' });
  document.body.append(canvas);
  renderer = await makeRenderer();
  if (renderer instanceof WebGLRenderer) {
    const { texture } = renderer;
    uploadBy((picture) => {
      // It may have been drawn before, without its pixels.
      picture.emit('update', picture);
      texture.initSource(picture);
    });
    showDetail(screenDetail());
    // A device may take the card away for a while. The library then takes some pictures for bound that no longer are.
    canvas.addEventListener('webglcontextrestored', () => {
      texture.resetState();
      showAgain();
    });
  }
  drawBy(({ display, width, height }) =>
    renderer.extract.base64({ target: display, frame: new Rectangle(0, 0, width, height), resolution: 1 }),
  );
  root.addChild(stage.display);
  fillPage();
  addEventListener('resize', () => {
    fillPage();
    // A tablet that is turned may tell of it before it has its new size.
    wallClock.after(TURNING, fillPage, canvas);
  });
  onStep('draw', () => {
    prepareToDraw();
    renderer.render(root);
  });
}

const density = () => devicePixelRatio || 1;

/** Of the whole screen: its window can grow, and pictures stay as they were loaded. */
function screenDetail() {
  const sides = [screen.width, screen.height].map((side) => side * density());
  return Math.max(Math.max(...sides) / DESIGN.width, Math.min(...sides) / DESIGN.height);
}

const realSize = () => ({
  width: Math.round(innerWidth * density()),
  height: Math.round(innerHeight * density()),
});

export const isTouched = () => matchMedia('(pointer: coarse)').matches;

/** Above a field that is typed in, the keyboard of a phone takes height from the page. The game keeps its size then. */
const underKeyboard = () =>
  isTouched() &&
  document.activeElement instanceof HTMLElement &&
  document.activeElement.matches('input, textarea') &&
  `${innerWidth}px` === canvas.style.width &&
  innerHeight < Number.parseFloat(canvas.style.height);

function fillPage() {
  if (underKeyboard()) return;
  const { width, height } = realSize();
  renderer.resize(width, height);
  canvas.style.width = `${innerWidth}px`;
  canvas.style.height = `${innerHeight}px`;
  placeRoot(width, height);
  stage.resize(Math.max(width, height), Math.min(width, height));
}

function placeRoot(width: number, height: number) {
  const upright = height > width;
  root.rotation = upright ? Math.PI / 2 : 0;
  root.x = upright ? width : 0;
  root.y = -lift * density();
  root.updateLocalTransform();
  toPage.copyFrom(root.localTransform).scale(1 / density(), 1 / density());
}

/** How far everything is moved up, in the page's own pixels. */
export let lift = 0;

export function liftPage(pixels: number) {
  if (pixels === lift) return;
  lift = pixels;
  placeRoot(canvas.width, canvas.height);
}
