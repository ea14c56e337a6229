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

/** What a phone asks for to put the game on its home screen, from where it opens without the bars of a browser. */
export async function homeScreen(): Promise<Record<string, string | Uint8Array>> {
  const { svg, width, height } = svgOf(appIcon);
  const icons = await Promise.all(SIZES.map((size) => paint(svg, width, height, size / width)));
  return {
    'game.webmanifest': JSON.stringify(manifest),
    ...Object.fromEntries(SIZES.map((size, i) => [`icon/${size}.png`, icons[i]])),
  };
}
