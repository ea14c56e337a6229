// How pictures get their pixels. Plain JavaScript: the painters of `painters.ts` begin at once with it, and stay small.
import sharp from 'sharp';

// No picture is painted twice, and what would be kept for that takes 100 MB.
sharp.cache(false);
// All cores have pictures of their own.
sharp.concurrency(1);

const webp = (picture, quality) => picture.webp({ quality, alphaQuality: quality - 5, effort: 4 }).toBuffer();

/** Draws an SVG in twice the pixels and halves it, which smooths what the renderer leaves rough. Gives PNG. */
export const draw = (svg, width, height, scale) =>
  sharp(Buffer.from(svg), { unlimited: true, density: 72 * scale * 2 })
    .resize({ width: Math.ceil(width * scale), height: Math.ceil(height * scale), fit: 'fill' })
    .png({ compressionLevel: 3 })
    .toBuffer();

/** Makes a file of a picture. */
export const single = (png, quality) => webp(sharp(png), quality);

/** Makes a file of many pictures. */
export const page = (width, height, pictures) =>
  webp(sharp({ create: { width, height, channels: 4, background: '#0000' } }).composite(pictures), 90);
