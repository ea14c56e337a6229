import { appIcon } from '../art/appIcon';
import { svgOf } from '../art/drawing';
import { paint } from './painting.mjs';

const SKY = '#74d4ff';

interface Icon {
  size: number;
  purpose: 'any' | 'maskable';
  /** Of the picture, that what counts takes: phones show no more of a `maskable` one than a circle. */
  part?: number;
}

const ICONS: Record<string, Icon> = {
  'icon/192.png': { size: 192, purpose: 'any' },
  'icon/512.png': { size: 512, purpose: 'any' },
  'icon/round.png': { size: 512, purpose: 'maskable', part: 0.75 },
};

const manifest = {
  name: '词屿',
  short_name: '词屿',
  lang: 'zh-CN',
  start_url: '/',
  display: 'fullscreen',
  orientation: 'landscape',
  background_color: SKY,
  theme_color: SKY,
  icons: Object.entries(ICONS).map(([file, { size, purpose }]) => ({
    src: `/${file}`,
    sizes: `${size}x${size}`,
    type: 'image/png',
    purpose,
  })),
};

function draw({ size, part }: Icon) {
  const { svg, width, height } = svgOf(() => appIcon(part));
  return paint(svg, width, height, size / width);
}

/** What a phone asks for to put the game on its home screen, from where it opens without the bars of a browser. */
export const homeScreen: Record<string, () => string | Promise<Uint8Array>> = {
  'game.webmanifest': () => JSON.stringify(manifest),
  ...Object.fromEntries(Object.entries(ICONS).map(([file, icon]) => [file, () => draw(icon)])),
};
