import { type Speaker, setSpeaker } from '../../src/engine/sound/speaker';
import { wallClock } from '../../src/engine/time/clock';

/** A sound or a piece of music that was played. */
export interface Heard {
  path: string;
  loops: number;
  volume: number;
  state: 'playing' | 'paused' | 'stopped' | 'ended';
  end(): void;
}

/** Notes every sound from now on. Each ends with the next step (those without end never), or when the test says so. */
export function hearSounds({
  untilEnded = false,
  firstTap,
}: {
  untilEnded?: boolean;
  firstTap?: Promise<void>;
} = {}) {
  const heard: Heard[] = [];
  const ear: Speaker = {
    firstTap: firstTap?.then(() => {
      Object.assign(ear, { firstTap: undefined });
    }),
    play(path, loops, volume, ended) {
      const end = () => {
        if (one.state === 'stopped' || one.state === 'ended') return;
        one.state = 'ended';
        ended();
      };
      const one: Heard = { path, loops, volume, state: 'playing', end };
      heard.push(one);
      if (!untilEnded && loops > 0) wallClock.after(0, end, one);
      const become = (state: Heard['state']) => () => {
        one.state = state;
      };
      return {
        setVolume: (level) => Object.assign(one, { volume: level }),
        pause: become('paused'),
        resume: become('playing'),
        stop: become('stopped'),
      };
    },
    free() {},
  };
  setSpeaker(ear);
  return heard;
}
