import sharp from 'sharp';

const EMOJI = /<svg class="emoji" ([^>]*)>(.*?)<\/svg>/gs;
const SIZE = 256;
const stamps = new Map<string, Promise<string>>();

/**
 * Emoji are full of blurs and masks, each of which costs as much as the whole canvas. For a large picture they are
 * drawn apart, each on a small canvas of its own, and come in as pictures.
 */
export async function stampEmoji(svg: string) {
  const found = [...svg.matchAll(EMOJI)];
  const drawn = await Promise.all(found.map(([, , body]) => stamp(body.replace(/\bu\d+_/g, ''))));
  let next = 0;
  return svg.replace(EMOJI, (_, place) => `<image ${place} href="${drawn[next++]}"/>`);
}

function stamp(body: string) {
  const made = stamps.get(body) ?? draw(body);
  stamps.set(body, made);
  return made;
}

async function draw(body: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${SIZE}" height="${SIZE}" viewBox="0 0 32 32">${body}</svg>`;
  const png = await sharp(Buffer.from(svg)).png({ compressionLevel: 1 }).toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}
