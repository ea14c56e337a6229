import { Rectangle, Texture } from 'pixi.js';
import type { AtlasFile, AtlasFrame } from '../formats';
import type { Picture } from './picture';

/** The small pictures of one folder, packed into pages. */
export class Atlas {
  private readonly textures = new Map<string, Texture>();

  constructor(
    private readonly file: AtlasFile,
    private readonly pages: (Picture | undefined)[],
  ) {}

  /** By the name of the picture's own file. */
  texture(name: string): Texture | undefined {
    let texture = this.textures.get(name);
    const frame = this.file.frames?.[name];
    const source = frame && this.pages[frame.page];
    if (!texture && source) {
      texture = cut(source, frame);
      this.textures.set(name, texture);
    }
    return texture;
  }

  get pictures() {
    return this.pages.filter((page) => page !== undefined);
  }
}

/** Frames count pixels of the page, textures design units. */
function cut(source: Picture, { x, y, w, h, trim }: AtlasFrame) {
  const area = (...sides: [number, number, number, number]) =>
    new Rectangle(...(sides.map((side) => side / source.resolution) as typeof sides));
  return new Texture({
    source,
    frame: area(x, y, w, h),
    orig: trim && area(0, 0, trim.w, trim.h),
    trim: trim && area(trim.x, trim.y, w, h),
  });
}
