import type { Texture } from 'pixi.js';
import { clock } from './time/clock';

export interface FilmSize {
  width: number;
  height: number;
  /** In seconds; 0 when nobody knows, as for a live film. */
  duration: number;
}

/** What a film tells of itself, never within the call that opened it. */
export interface FilmEvents {
  measured(size: FilmSize): void;
  /** The film can be played. Where something is drawn it brings its picture, which goes with the film. */
  ready(picture?: Texture): void;
  ended(): void;
  /** The file is missing or broken. Nothing follows. */
  failed(): void;
  /** The browser stopped the film, or lets it begin only with a tap. */
  held(): void;
}

/** One opened film. */
export interface Film {
  /** In seconds. */
  position: number;
  /** 0 to 1. */
  volume: number;
  play(): void;
  pause(): void;
  /** Ends the film; no event follows. */
  close(): void;
}

/** A film that only the game's clock moves: for tests, and wherever nothing is drawn. */
export class ClockFilm implements Film {
  volume = 1;
  private playing = false;
  private start = 0;
  private since = 0;

  constructor(
    private readonly events: FilmEvents,
    readonly size: FilmSize = { width: 1280, height: 720, duration: 10 },
  ) {
    clock.after(0, this.load, this);
  }

  get position() {
    const passed = this.playing ? (clock.now() - this.since) / 1000 : 0;
    return Math.min(this.start + passed, this.length);
  }
  set position(seconds: number) {
    this.start = Math.min(Math.max(seconds, 0), this.length);
    this.since = clock.now();
    if (this.playing) clock.after((this.length - this.start) * 1000, this.end, this);
  }

  play() {
    if (this.position >= this.length) this.start = 0;
    this.playing = true;
    this.position = this.start;
  }

  pause() {
    this.start = this.position;
    this.playing = false;
    clock.cancel(this.end, this);
  }

  close() {
    clock.cancelAll(this);
  }

  private load() {
    this.events.measured(this.size);
    this.events.ready();
  }

  private get length() {
    return this.size.duration || Number.POSITIVE_INFINITY;
  }

  private end() {
    this.pause();
    this.events.ended();
  }
}

export let openFilm = (_address: string, events: FilmEvents): Film => new ClockFilm(events);

export function setFilms(open: typeof openFilm) {
  openFilm = open;
}
