// How pictures get their pixels. Plain JavaScript: the painters of `painters.ts` begin at once with it, and stay small.
import sharp from 'sharp';
import { stampForLarge } from './stamps.mjs';

// No picture is painted twice, and what would be kept for that takes 100 MB.
sharp.cache(false);
// All cores have pictures of their own.
sharp.concurrency(1);

const webp = (picture, quality) => picture.webp({ quality, alphaQuality: quality - 5, effort: 4 }).toBuffer();

/** In pixels. Canvases of this size take what a painter keeps at hand: it would wait for memory longer than it draws. */
const LARGE = 2_000_000;

const SHAPE = /<(path|circle|ellipse|rect) [^<>]*>/g;

/** Each shape that is seen through takes a canvas of its own. One of a single colour needs none: that is seen through. */
const withoutCanvas = (shape) =>
  / fill="none"/.test(shape) || !/ stroke="/.test(shape)
    ? shape.replace(/ opacity=("[^"]*")/, ' fill-opacity=$1 stroke-opacity=$1')
    : shape;

function prepared(svg, width, height, scale) {
  const pixels = width * height * scale ** 2;
  return pixels > LARGE ? stampForLarge(svg.replace(SHAPE, withoutCanvas), pixels) : svg;
}

/** Draws an SVG in twice the pixels and halves it, which smooths what the renderer leaves rough. Gives PNG. */
export const paint = async (svg, width, height, scale = 1) =>
  sharp(Buffer.from(await prepared(svg, width, height, scale)), { unlimited: true, density: 72 * scale * 2 })
    .resize({ width: Math.ceil(width * scale), height: Math.ceil(height * scale), fit: 'fill' })
    .png({ compressionLevel: 3 })
    .toBuffer();

/** Makes a file of a picture. */
export const single = (png, quality) => webp(sharp(png), quality);

/** Makes a file of many pictures. */
export const page = (width, height, pictures) =>
  webp(sharp({ create: { width, height, channels: 4, background: '#0000' } }).composite(pictures), 90);
