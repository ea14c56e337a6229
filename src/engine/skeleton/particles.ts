/*
 * Emits short-lived sprites from a node at the rate its file sets. Setting `source` loads the
 * file, then its picture, and nothing launches before both are there. `start` registers the node
 * as a player; each `move` then ages the sprites in flight and launches those now due. After
 * `stop`, `move` goes on until the last sprite has ended, then unregisters the node itself.
 */
import { Color, Sprite, type Texture } from 'pixi.js';
import type { ParticleFile } from '../formats';
import { load } from '../load/load';
import { showPicture } from '../load/pictures';
import { GameNode } from '../node';
import { type Player, startPlayer, stopPlayer } from '../players';
import { random } from '../random';

type Range = readonly [number, number];

interface Particle {
  sprite: Sprite;
  /** In seconds, as all that follows. */
  age: number;
  life: number;
  speedX: number;
  speedY: number;
  spin: number;
}

const anyOf = ([low, high]: Range) => low + (high - low) * random();
/**
 * The reach counts to both sides: an area of [10, 0] spreads starts over x from -10 to 10.
 */
const around = (reach: number) => anyOf([-reach, reach]);
const on = ([first, last]: Range, part: number) => first + (last - first) * part;

/**
 * Small pictures that fly out of the node's place. A new one is stopped; when it stops again, the pictures in the air
 * fly to their end.
 */
export class Particles extends GameNode implements Player {
  readonly node = this;
  private from = '';
  private file?: ParticleFile;
  private texture?: Texture;
  private colors?: readonly number[][];
  private isOn = false;
  /** How many pictures should have started by now. */
  private due = 0;
  private readonly flying = new Set<Particle>();

  /** "animate/win.part" */
  get source() {
    return this.from;
  }
  set source(path: string) {
    if (path === this.from || this.destroyed) return;
    this.from = path;
    // Without a texture `move` launches nothing, while sprites in flight go on with the old file
    // until the new one is read.
    this.texture = undefined;
    const read = (file?: ParticleFile) => {
      // A late answer for an earlier path is dropped.
      if (this.from !== path || !file) return;
      this.file = file;
      this.colors = file.color?.map((color) => [...new Color(color).toRgbArray()]);
      showPicture(file.picture, this, (texture) => {
        this.texture = texture;
      });
    };
    load(path, { owner: this, done: read });
  }

  start() {
    this.isOn = true;
    startPlayer(this);
  }

  stop() {
    this.isOn = false;
  }

  move(ms: number) {
    const { file, texture, flying } = this;
    for (const particle of flying) this.fly(particle, ms / 1000);
    if (!this.isOn && !flying.size) stopPlayer(this);
    if (!this.isOn || !file || !texture) return;
    this.due += (file.rate * ms) / 1000;
    // The fraction carries over: at rate 50, 16 ms make 0.8 and start none, the next 16 make 1.6
    // and start one. What exceeds `max` is dropped, not made up later.
    for (; this.due >= 1; this.due--) if (flying.size < file.max) this.launch(file, texture);
  }

  private launch(
    { life, speed, angle, spin = [0, 0], area: [wide, high] = [0, 0] }: ParticleFile,
    of: Texture,
  ) {
    const sprite = this.display.addChild(
      new Sprite({ texture: of, anchor: 0.5, x: around(wide), y: around(high) }),
    );
    const way = (anyOf(angle) * Math.PI) / 180;
    const pace = anyOf(speed);
    const flight = { speedX: pace * Math.cos(way), speedY: pace * Math.sin(way), spin: anyOf(spin) };
    const particle = { sprite, age: 0, life: anyOf(life) / 1000, ...flight };
    this.flying.add(particle);
    // Zero seconds move nothing, but set the first size, alpha and tint before the sprite is
    // drawn.
    this.fly(particle, 0);
  }

  private fly(particle: Particle, seconds: number) {
    const { file, colors, flying } = this;
    const { sprite, life, speedX, spin } = particle;
    particle.age += seconds;
    if (!file || particle.age >= life) {
      flying.delete(particle);
      return sprite.destroy();
    }
    // Runs from 0 to below 1, so a size of [1, 0.5] is 0.75 at half the life.
    const part = particle.age / life;
    particle.speedY += (file.gravity ?? 0) * seconds;
    sprite.x += speedX * seconds;
    sprite.y += particle.speedY * seconds;
    sprite.angle += spin * seconds;
    sprite.scale.set(on(file.size, part));
    sprite.alpha = on(file.alpha ?? [1, 1], part);
    if (colors) sprite.tint = colors[0].map((light, i) => on([light, colors[1][i]], part));
  }
}
