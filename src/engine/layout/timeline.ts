/*
 * Plays keyframes on nodes that are already built, one track for each animated property of a node.
 * `play` shows the starting frame and registers the timeline as a player; `move` then turns
 * elapsed milliseconds into a fractional frame, and `show` writes each track's value at that
 * frame.
 */
import type { GameNode } from '../node';
import { type Player, startPlayer, stopPlayer } from '../players';
import type { TimelineDescription, TimelineKey } from './description';

interface Track {
  target: Record<string, unknown>;
  property: string;
  keys: readonly TimelineKey[];
}

/** Moves nodes of a layout by keys: the bobbing dots of the loading overlay, the turning light of a reward. */
export class Timeline implements Player {
  private readonly tracks: Track[] = [];
  private readonly frames: number;
  private readonly frameRate: number;
  private frame = 0;
  private loops = false;
  private ended?: () => void;

  constructor(
    { nodes: tracks, frameRate }: TimelineDescription,
    nodes: ReadonlyMap<number, GameNode>,
    readonly node: GameNode,
  ) {
    this.frameRate = frameRate;
    for (const { target, keyframes } of tracks) {
      const moved = nodes.get(target) as unknown as Record<string, unknown> | undefined;
      if (!moved) continue;
      for (const [property, keys] of Object.entries(keyframes))
        this.tracks.push({ target: moved, property, keys });
    }
    // The latest last key ends the timeline, so keys must stand in rising order; without tracks
    // the length is 0.
    this.frames = Math.max(0, ...this.tracks.map(({ keys }) => keys[keys.length - 1].index));
  }

  /** `ended` is called once, at the end of a single run. */
  play(from = 0, loop = true, ended?: () => void) {
    this.loops = loop;
    this.ended = ended;
    this.show(from);
    startPlayer(this);
  }

  /** Stops the timeline where it is. */
  stop() {
    stopPlayer(this);
  }

  showFrame(frame: number) {
    this.stop();
    this.show(frame);
  }

  destroy() {
    this.stop();
    this.tracks.length = 0;
  }

  move(ms: number) {
    const frame = this.frame + (ms * this.frameRate) / 1000;
    if (frame < this.frames) return this.show(frame);
    // With 20 frames, 21.2 goes on at 1.2, so the overshoot isn't lost. A length of 0 ends
    // instead, as its remainder would be NaN.
    if (this.loops && this.frames) return this.show(frame % this.frames);
    this.showFrame(this.frames);
    const { ended } = this;
    // Cleared before the call, so that `ended` may start another `play` with its own callback.
    this.ended = undefined;
    ended?.();
  }

  private show(frame: number) {
    this.frame = frame;
    for (const { target, property, keys } of this.tracks) target[property] = valueAt(keys, frame);
  }
}

/**
 * Outside the keys the nearest one's value holds. From 10 at frame 0 to 30 at frame 10, frame 4
 * gives 18; text and booleans jump.
 */
function valueAt(keys: readonly TimelineKey[], frame: number) {
  const next = keys.findIndex((key) => key.index > frame);
  const from = keys[next < 0 ? keys.length - 1 : Math.max(0, next - 1)];
  const to = keys[next];
  if (!to || to === from || from.tween === false) return from.value;
  if (typeof from.value !== 'number' || typeof to.value !== 'number') return from.value;
  return from.value + ((to.value - from.value) * (frame - from.index)) / (to.index - from.index);
}
