import { CanvasRenderer, Container, isWebGLSupported, Matrix, type Renderer, WebGLRenderer } from 'pixi.js';
import { settleAll } from '../settle';
import { stage } from '../stage';
import { onStep } from '../time/clock';

/** Above the stage: it turns everything when the page is upright. The canvas element itself is never turned. */
const root = new Container();

/** From the stage to the page, in the page's own pixels. */
export const toPage = new Matrix();

export const canvas = document.createElement('canvas');

async function makeRenderer(): Promise<Renderer> {
  const options = { canvas, antialias: true, backgroundColor: '#74d4ff', width: 1, height: 1 };
  const renderer = isWebGLSupported() ? new WebGLRenderer() : new CanvasRenderer();
  await renderer.init(options);
  return renderer as Renderer;
}

export let renderer: Renderer;

/** One canvas over the whole page, in its real pixels, always landscape. */
export async function openSurface() {
  Object.assign(document.body.style, { margin: '0', overflow: 'hidden', touchAction: 'none' });
  Object.assign(canvas.style, { position: 'fixed', left: '0', top: '0', touchAction: 'none' });
  document.body.append(canvas);
  renderer = await makeRenderer();
  root.addChild(stage.display);
  fillPage();
  addEventListener('resize', fillPage);
  onStep('draw', () => {
    settleAll();
    renderer.render(root);
  });
}

function fillPage() {
  const density = devicePixelRatio || 1;
  const width = Math.round(innerWidth * density);
  const height = Math.round(innerHeight * density);
  const upright = height > width;
  renderer.resize(width, height);
  canvas.style.width = `${innerWidth}px`;
  canvas.style.height = `${innerHeight}px`;
  root.rotation = upright ? Math.PI / 2 : 0;
  root.x = upright ? width : 0;
  root.updateLocalTransform();
  toPage.copyFrom(root.localTransform).scale(1 / density, 1 / density);
  stage.resize(Math.max(width, height), Math.min(width, height));
}
