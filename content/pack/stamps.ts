import sharp from 'sharp';

const EMOJI = /<svg class="emoji" ([^>]*)>(.*?)<\/svg>/gs;
type Stamps = Map<string, Promise<string>>;
const ofAllPictures: Stamps = new Map();

/**
 * Emoji are full of blurs and masks, each of which costs as much as the whole canvas. For a large picture they are
 * drawn apart, each on a small canvas of its own, and come in as pictures. The packer meets many emoji again, and keeps
 * them.
 */
export async function stampEmoji(svg: string, size = 256, stamps = ofAllPictures) {
  const found = [...svg.matchAll(EMOJI)];
  const drawn = await Promise.all(
    found.map(([, , body]) => {
      const plain = body.replace(/\bu\d+_/g, '');
      const made = stamps.get(plain) ?? draw(plain, size);
      stamps.set(plain, made);
      return made;
    }),
  );
  let next = 0;
  return svg.replace(EMOJI, (_, place) => `<image ${place} href="${drawn[next++]}"/>`);
}

async function draw(body: string, size: number) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${size}" height="${size}" viewBox="0 0 32 32">${body}</svg>`;
  const png = await sharp(Buffer.from(svg)).png({ compressionLevel: 1 }).toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

/** `stampEmoji` for a single picture that somebody waits for: each emoji only as sharp as it will be seen. */
export function stampQuickly(svg: string, height: number) {
  const isAlone = svg.split('class="emoji"').length === 2;
  return stampEmoji(svg, Math.round(isAlone ? height : height * 0.65), new Map());
}
