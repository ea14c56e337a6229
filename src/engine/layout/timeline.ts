import type { GameNode } from '../node';
import { clock } from '../time/clock';
import type { TimelineDescription, TimelineKey } from './description';

interface Track {
  node: Record<string, unknown>;
  property: string;
  keys: readonly TimelineKey[];
}

/** Moves nodes of a layout by keys: the bobbing dots of the loading overlay, the turning light of a reward. */
export class Timeline {
  private readonly tracks: Track[] = [];
  private readonly frames: number;
  private frame = 0;
  private started = 0;
  private loops = false;
  private ended?: () => void;

  constructor(
    private readonly description: TimelineDescription,
    nodes: ReadonlyMap<number, GameNode>,
    private readonly screen: GameNode,
  ) {
    for (const { target, keyframes } of description.nodes) {
      const node = nodes.get(target) as unknown as Record<string, unknown> | undefined;
      if (!node) continue;
      for (const [property, keys] of Object.entries(keyframes)) this.tracks.push({ node, property, keys });
    }
    this.frames = Math.max(0, ...this.tracks.map(({ keys }) => keys[keys.length - 1].index));
  }

  /** `ended` is called once, at the end of a single run. */
  play(from = 0, loop = true, ended?: () => void) {
    this.started = clock.now() - (from * 1000) / this.description.frameRate;
    this.loops = loop;
    this.ended = ended;
    this.show(from);
    clock.everyFrames(1, this.step, this);
  }

  /** Where it is. */
  stop() {
    clock.cancel(this.step, this);
  }

  showFrame(frame: number) {
    this.stop();
    this.show(frame);
  }

  destroy() {
    this.stop();
    this.tracks.length = 0;
  }

  private step() {
    if (this.screen.destroyed) return this.destroy();
    const frame = ((clock.now() - this.started) * this.description.frameRate) / 1000;
    if (frame < this.frames) return this.show(frame);
    if (this.loops && this.frames) return this.show(frame % this.frames);
    this.show(this.frames);
    this.stop();
    const { ended } = this;
    this.ended = undefined;
    ended?.();
  }

  private show(frame: number) {
    this.frame = frame;
    for (const { node, property, keys } of this.tracks) node[property] = valueAt(keys, this.frame);
  }
}

function valueAt(keys: readonly TimelineKey[], frame: number) {
  const next = keys.findIndex((key) => key.index > frame);
  const from = keys[next < 0 ? keys.length - 1 : Math.max(0, next - 1)];
  const to = keys[next];
  if (!to || to === from || from.tween === false) return from.value;
  if (typeof from.value !== 'number' || typeof to.value !== 'number') return from.value;
  return from.value + ((to.value - from.value) * (frame - from.index)) / (to.index - from.index);
}
