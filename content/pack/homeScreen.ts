import { appIcon } from '../art/appIcon';
import { svgOf } from '../art/drawing';
import { paint } from './pictures';

const SIZES = [192, 512];
const SKY = '#74d4ff';

const manifest = {
  name: '词屿',
  short_name: '词屿',
  lang: 'zh-CN',
  start_url: '/',
  display: 'fullscreen',
  orientation: 'landscape',
  background_color: SKY,
  theme_color: SKY,
  icons: SIZES.map((size) => ({
    src: `/icon/${size}.png`,
    sizes: `${size}x${size}`,
    type: 'image/png',
    purpose: 'any maskable',
  })),
};

function icon(size: number) {
  const { svg, width, height } = svgOf(appIcon);
  return paint(svg, width, height, size / width);
}

/** What a phone asks for to put the game on its home screen, from where it opens without the bars of a browser. */
export const homeScreen: Record<string, () => string | Promise<Uint8Array>> = {
  'game.webmanifest': () => JSON.stringify(manifest),
  ...Object.fromEntries(SIZES.map((size) => [`icon/${size}.png`, () => icon(size)])),
};
