import { Sprite, type Texture } from 'pixi.js';
import { assign } from './assign';
import { type Film, type FilmEvents, type FilmSize, openFilm } from './film';
import { warn } from './log';
import { GameNode } from './node';
import { page } from './page';

const UNKNOWN: FilmSize = { width: 0, height: 0, duration: 0 };

/**
 * Shows a film as a part of the tree, so that dialogs open above it. What is asked of it before it is ready
 * holds from then on. Emits "metadata" (`film` is known), "ready" (it can be played), "held" (the browser stopped it, or lets it
 * begin only with a tap), "ended" and "failed".
 */
export class Video extends GameNode {
  /** The film's own size in pixels and its length in seconds. */
  film: Readonly<FilmSize> = UNKNOWN;
  playing = false;

  private address = '';
  private opened?: Film;
  private ready = false;
  private picture?: Sprite;
  /** Where the film shall stand as soon as it is ready. */
  private place = 0;
  private level = 1;

  constructor() {
    super();
    page.on('visibility', this.run, this);
  }

  /** Each address opens a film anew, the same one too; an empty one shows nothing. */
  get url() {
    return this.address;
  }
  set url(address: string) {
    if (this.destroyed) return;
    this.shut();
    this.address = address;
    if (!address) return;
    this.opened = openFilm(address, this.events());
    this.opened.volume = this.level;
  }

  /** In seconds. */
  get position() {
    return this.ready && this.opened ? this.opened.position : this.place;
  }
  set position(seconds: number) {
    this.place = Math.max(seconds || 0, 0);
    if (this.ready && this.opened) this.opened.position = this.place;
  }

  get volume() {
    return this.level;
  }
  set volume(volume: number) {
    this.level = volume;
    if (this.opened) this.opened.volume = volume;
  }

  /** From the start again when it has ended. */
  play() {
    if (!this.opened) return;
    this.playing = true;
    this.run();
  }

  pause() {
    this.playing = false;
    this.opened?.pause();
  }

  /**
   * A film stands still while the page is hidden, as the game does. It is told to play also before it is ready: small
   * phones load no more than its length until then, and take it only from within the player's tap.
   */
  private run() {
    if (!this.playing) return;
    if (page.hidden) this.opened?.pause();
    else this.opened?.play();
  }

  private events(): FilmEvents {
    return {
      measured: (film) => {
        this.film = film;
        this.sized();
        this.emit('metadata');
      },
      ready: (texture) => {
        this.ready = true;
        if (texture) this.showTexture(texture);
        if (this.place && this.opened) this.opened.position = this.place;
        this.run();
        this.emit('ready');
      },
      ended: () => this.playing && this.stopped('ended'),
      // What was held before it was ready is tried again then.
      held: () => this.playing && this.ready && this.stopped('held'),
      failed: () => {
        warn(`Video missing or broken: ${this.address.replace(/\?.*/s, '')}`);
        this.shut();
        this.emit('failed');
      },
    };
  }

  private stopped(event: 'ended' | 'held') {
    this.playing = false;
    this.emit(event);
  }

  private showTexture(texture: Texture) {
    this.picture = this.display.addChildAt(new Sprite(texture), 0);
    this.sized();
  }

  /** Closes the film and forgets all that was asked of it but the volume. */
  private shut() {
    this.picture?.destroy();
    this.picture = undefined;
    this.opened?.close();
    this.opened = undefined;
    this.ready = false;
    this.playing = false;
    this.place = 0;
    this.film = UNKNOWN;
    this.sized();
  }

  protected override natural() {
    return { x: 0, y: 0, width: this.film.width, height: this.film.height };
  }

  protected override sized() {
    if (this.picture) assign(this.picture, { width: this.width, height: this.height });
    super.sized();
  }

  override destroy() {
    if (!this.destroyed) this.shut();
    super.destroy();
  }
}
