import sharp from 'sharp';
import { svgOf } from '../../content/art/drawing';
import { qrCode } from '../../content/art/qrCode';
import { SoonestFirst } from '../../content/pack/soonestFirst';

/** The threads that draw also write files: many codes at once would keep what players have won waiting. */
const drawing = new SoonestFirst(1);
const drawn = new WeakMap<object, { address: string; code: Promise<string> }>();

/** As `drawCode`, once for its owner: waiting pages ask each second. The smaller the place, the sooner. */
export function codeOf(owner: object, address: string, place: number) {
  const known = drawn.get(owner);
  if (known?.address === address) return known.code;
  // An address that is too long for a code can still be opened.
  const code = drawing.take([{ place }], () => drawCode(address)).catch(() => '');
  drawn.set(owner, { address, code });
  return code;
}

/** The picture that leads a phone to an address, in base64. */
export async function drawCode(address: string) {
  const { svg } = svgOf(() => qrCode(address));
  // Four colours: dark, light, and the corners that let the ground through.
  const picture = sharp(Buffer.from(svg)).png({ palette: true, colours: 4 });
  return (await picture.toBuffer()).toString('base64');
}
