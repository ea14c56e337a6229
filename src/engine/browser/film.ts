import { Texture, VideoSource } from 'pixi.js';
import type { Film, FilmEvents } from '../film';
import { encodeAddress } from '../load/names';
import { onStep } from '../time/clock';

/** Until the film has its first picture there is nothing to draw. */
class FilmSource extends VideoSource {
  override get isValid() {
    return hasPicture(this.resource);
  }
}

const hasPicture = ({ readyState }: HTMLVideoElement) => readyState >= HTMLMediaElement.HAVE_CURRENT_DATA;

/** A film in the browser's own player, which stays out of the page: only its picture is drawn. */
export function openWebFilm(address: string, events: FilmEvents): Film {
  const player = document.createElement('video');
  player.crossOrigin = 'anonymous';
  player.playsInline = true;
  player.preload = 'auto';

  const over = new AbortController();
  const hear = (event: string, tell: () => void) =>
    player.addEventListener(event, tell, { signal: over.signal });
  let picture: Texture<VideoSource> | undefined;
  let drawn = -1;
  let playing = false;

  const redraw = () => {
    drawn = player.currentTime;
    if (hasPicture(player)) picture?.source.update();
  };
  const stopDrawing = onStep('draw', () => player.currentTime !== drawn && redraw());

  hear('loadedmetadata', () => {
    const { videoWidth: width, videoHeight: height, duration } = player;
    events.measured({ width, height, duration: Number.isFinite(duration) ? duration : 0 });
    // The library's own source for films would first ask a canvas and another film what the browser can do.
    picture = new Texture({
      source: new FilmSource({ resource: player, autoLoad: false, autoPlay: false }),
    });
    events.ready(picture);
  });
  // The first picture comes later than the length: on small phones not before the film is played.
  hear('canplay', redraw);
  hear('seeked', redraw);
  const hold = () => {
    playing = false;
    events.held();
  };
  hear('pause', () => playing && !player.ended && hold());
  hear('ended', () => events.ended());
  hear('error', () => events.failed());
  player.src = encodeAddress(address);

  return {
    get position() {
      return player.currentTime;
    },
    set position(seconds) {
      player.currentTime = seconds;
    },
    get volume() {
      return player.volume;
    },
    set volume(volume) {
      player.volume = volume;
      // On an iPad only its own buttons change the volume.
      player.muted = !volume;
    },
    play() {
      playing = true;
      player.play().catch((error: DOMException) => {
        if (playing && !over.signal.aborted && error.name === 'NotAllowedError') hold();
      });
    },
    pause() {
      playing = false;
      player.pause();
    },
    close() {
      over.abort();
      stopDrawing();
      player.pause();
      picture?.destroy(true);
      player.removeAttribute('src');
      player.load();
    },
  };
}
