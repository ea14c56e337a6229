/*
 * Starts the engine, plays a first film at once, and leaves `show` behind for a test to bring up
 * others. `ready` is set last, when all the rest is in place.
 */
import { startEngine } from '../../../src/engine/browser/start';
import { stage } from '../../../src/engine/stage';
import { Video } from '../../../src/engine/video';

const EVENTS = ['metadata', 'ready', 'held', 'ended', 'failed'] as const;

let video: Video | undefined;

function show(url: string) {
  // Each film gets a fresh list, so events of the one before don't mix in.
  const told: string[] = [];
  video?.destroy();
  video = stage.addChild(new Video());
  Object.assign(video, { width: 640, height: 360 });
  for (const event of EVENTS) video.on(event, () => told.push(event), {});
  video.url = url;
  Object.assign(globalThis, { video, told });
  return video;
}

await startEngine();
const first = show('/assets/videos/welcome.mp4');
first.on('held', () => console.log('held'), globalThis);
first.play();
Object.assign(globalThis, { show, ready: true });
