import sharp from 'sharp';

const EMOJI = /<svg class="emoji" ([^>]*)>(.*?)<\/svg>/gs;

/**
 * Emoji are full of blurs and masks, each of which costs as much as the whole canvas. For a large picture they are
 * drawn apart, each on a small canvas of its own, and come in as pictures.
 */
async function stampEmoji(svg, size) {
  const stamps = new Map();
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

async function draw(body, size) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${size}" height="${size}" viewBox="0 0 32 32">${body}</svg>`;
  const png = await sharp(Buffer.from(svg)).png({ compressionLevel: 1 }).toBuffer();
  return `data:image/png;base64,${png.toString('base64')}`;
}

const emojiIn = (svg) => svg.split('class="emoji"').length - 1;

/** No emoji is seen larger. */
const SHARPEST = 512;

/** For a picture of so many pixels: the more emoji share them, the smaller each is seen. */
export const stampForLarge = (svg, pixels) =>
  stampEmoji(svg, Math.min(SHARPEST, Math.round(Math.sqrt(pixels / emojiIn(svg)))));

/** For a single picture that somebody waits for: each emoji only as sharp as it will be seen. */
export const stampQuickly = (svg, height) =>
  stampEmoji(svg, Math.round(emojiIn(svg) === 1 ? height : height * 0.65));
