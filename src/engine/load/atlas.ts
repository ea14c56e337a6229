import { type ImageSource, Rectangle, Texture } from 'pixi.js';
import type { AtlasFile, AtlasFrame } from '../formats';

/** The small pictures of one folder, packed into pages. */
export class Atlas {
  private readonly textures = new Map<string, Texture>();

  constructor(
    private readonly file: AtlasFile,
    private readonly pages: (ImageSource | undefined)[],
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

  get sources() {
    return this.pages.filter((page) => page !== undefined);
  }

  unload() {
    for (const page of this.sources) page.unload();
  }
}

/** Frames count pixels of the page, textures design units. */
function cut(source: ImageSource, { x, y, w, h, trim }: AtlasFrame) {
  const area = (...sides: [number, number, number, number]) =>
    new Rectangle(...(sides.map((side) => side / source.resolution) as typeof sides));
  return new Texture({
    source,
    frame: area(x, y, w, h),
    orig: trim && area(0, 0, trim.w, trim.h),
    trim: trim && area(trim.x, trim.y, w, h),
  });
}
