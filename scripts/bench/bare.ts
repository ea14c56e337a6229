import { Container, Sprite, Text, Texture, WebGLRenderer } from 'pixi.js';

/** Addresses, told by the bench before this page begins. */
declare const files: readonly string[];

/** The bare library shows the pictures among the files, as soon as all have come. */
const renderer = new WebGLRenderer();
const [, ...textures] = await Promise.all([
  renderer.init({ width: innerWidth, height: innerHeight }),
  ...files.map(async (address) => {
    const file = await (await fetch(address)).blob();
    return address.endsWith('.webp') && Texture.from(await createImageBitmap(file));
  }),
]);
document.body.append(renderer.canvas);
const root = new Container();
for (const texture of textures) if (texture) root.addChild(new Sprite(texture));
root.addChild(new Text({ text: '正在加载' }));
renderer.render(root);
const { gl } = renderer;
gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
Object.assign(globalThis, { shown: performance.now() });
