/**
 * Draws the short film that stands in for every video of the content server: `npx tsx content/video/make.ts`. It needs
 * ffmpeg; the game and its server only need the file that it leaves here, "clip.mp4". With a time in milliseconds it
 * draws that one picture into "shots/" instead.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { svgOf } from '../art/drawing';
import { rootFolder } from '../pack/paths';
import { paint } from '../pack/pictures';
import { pets } from '../skeletons/creatures/pets';
import { sheetOf, skeletonOf } from '../skeletons/figure';
import { type Drawn, defineSheet, moment, valueAt } from '../skeletons/moment';
import { idle, show } from '../skeletons/rigs/creatureMoves';
import { inRoom, level } from '../sounds/finish';
import { RATE, render } from '../sounds/synth';
import { type Actor, actors, camera, HIGH, LASTS, type Layer, layers, WIDE, wave } from './scene';
import { tune } from './tune';

const FRAMES_A_SECOND = 24;
/**
 * All pictures of a batch are in memory together, each with 1280 × 720 × 3 bytes, about 2.8 MB.
 */
const AT_ONCE = 8;

/** A layer as it was drawn, ready to be moved about. */
async function still({ draw, size: [width, height], near }: Layer) {
  // The sea, with `near` 0.55, is painted at 1.25, as the camera's zoom of 1.7 enlarges it only to
  // 1.385. A layer without `near` goes the camera's whole way and gets 2.
  const scale = near !== undefined && near < 0.6 ? 1.25 : 2;
  const { svg } = svgOf(() => ({
    ...{ width, height },
    body: `<g transform="translate(${width / 2} ${height / 2})">${draw()}</g>`,
  }));
  const png = await paint(svg, width, height, scale);
  // Centred on 0, 0, so that scaling and turning in `frame` happen around the layer's middle.
  return `<image x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/>`;
}

async function drawn({ pet }: Actor): Promise<Drawn> {
  // A clip named in an actor's `plays` must be among these three, or `act` finds no duration for
  // it.
  const figure = { ...pets()[pet], animations: { idle, show, wave } };
  const { svg, width, height, scale } = svgOf(() => sheetOf(figure));
  const sheet = await paint(svg, width, height, scale);
  return { file: skeletonOf(figure), sheet, width: width * scale, height: height * scale, scale };
}

const stills = Object.fromEntries(
  await Promise.all(Object.entries(layers).map(async ([name, layer]) => [name, await still(layer)] as const)),
);
/**
 * In the order of `actors`: `frame` pairs the two by index and names the sheets pet0, pet1 and so
 * on, as `act` expects.
 */
const players = await Promise.all(actors.map(drawn));

/** One picture of the film, as SVG. */
function frame(time: number) {
  const value = (key: keyof typeof camera) => valueAt(camera[key], time, 0);
  const placed = Object.entries(layers).map(([name, layer]) => {
    const { x, y, near = 1, moves = {} } = layer;
    const opacity = valueAt(moves.alpha, time, 1);
    // An invisible layer also hides the actors that stand on it.
    if (!opacity) return '';
    // At a zoom of 1.7, `near` 0.85 gives 1.595, and `near` 0 stays at 1.
    const zoom = 1 + (value('zoom') - 1) * near;
    const from = { x: 640 + (value('x') - 640) * near, y: 360 + (value('y') - 360) * near };
    // What the camera looks at lands in the middle, 640, 360. With the camera at 600, 425 and zoom
    // 1.7, the home layer at 610, 460 comes to 657, 419.5.
    const at = {
      x: 640 + (x + valueAt(moves.x, time, 0) - from.x) * zoom,
      y: 360 + (y + valueAt(moves.y, time, 0) - from.y) * zoom,
    };
    const scale = zoom * valueAt(moves.scale, time, 1);
    const standing = actors.map((actor, i) => (actor.on === name ? act(actor, players[i], i, time) : ''));
    // SVG applies the transforms from right to left: turn, scale, then move. Actors are inside the
    // group and so follow their layer.
    return `<g opacity="${opacity}" transform="translate(${at.x} ${at.y}) scale(${scale}) rotate(${valueAt(moves.rotation, time, 0)})">${stills[name]}${standing.join('')}</g>`;
  });
  const sheets = players.map((player, i) => defineSheet(player, `pet${i}`)).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDE}" height="${HIGH}"><defs>${sheets}</defs>${placed.join('')}</svg>`;
}

function act({ x, y, scale, plays }: Actor, player: Drawn, i: number, time: number) {
  // The latest start that has come counts, so `plays` must be sorted by time. At 5000 huli01 is in
  // the wave begun at 3600; 1400 % 1000 puts it 400 ms into the clip.
  const [from, clip] = plays.findLast(([start]) => start <= time) ?? plays[0];
  const moves = moment(player, `pet${i}`, clip, (time - from) % player.file.animations[clip].duration);
  return `<g transform="translate(${x} ${y}) scale(${scale})">${moves}</g>`;
}

/**
 * Without alpha a pixel has three bytes, as the rgb24 input of ffmpeg requires.
 */
const picture = (time: number) => sharp(Buffer.from(frame(time)), { unlimited: true }).removeAlpha();

async function film(file: string) {
  const sound = join(mkdtempSync(join(tmpdir(), 'clip-')), 'sound.f32');
  const music = level(inRoom(render(tune, LASTS / 1000), 0.2)).subarray(0, (LASTS / 1000) * RATE);
  // Bare samples without a header, so the arguments below must tell ffmpeg their format, rate and
  // channels.
  writeFileSync(sound, new Uint8Array(Float32Array.from(music).buffer));
  const pictures = `-f rawvideo -pix_fmt rgb24 -s ${WIDE}x${HIGH} -r ${FRAMES_A_SECOND} -i -`;
  const picturesOut =
    '-c:v libx264 -s 960x540 -profile:v high -preset veryslow -tune animation -crf 33.5 -pix_fmt yuv420p';
  // The fade ends at 13.2 + 0.8 = 14 seconds, the length of the film; it has to change along with
  // `LASTS`.
  const soundOut = '-c:a aac -b:a 36k -ac 1 -af afade=t=out:st=13.2:d=0.8';
  // The two paths are items of their own, as splitting at blanks would break a path that contains
  // one.
  const ffmpeg = spawn(
    'ffmpeg',
    [
      ...`-y -v error ${pictures} -f f32le -ar ${RATE} -ac 1 -i`.split(' '),
      sound,
      ...`${picturesOut} -g 120 ${soundOut} -shortest -movflags +faststart`.split(' '),
      file,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  // 14 seconds at 24 pictures make 336, in 42 batches.
  const count = (LASTS / 1000) * FRAMES_A_SECOND;
  for (let first = 0; first < count; first += AT_ONCE) {
    const times = Array.from(
      { length: Math.min(AT_ONCE, count - first) },
      (_, i) => ((first + i) * 1000) / FRAMES_A_SECOND,
    );
    // Promise.all keeps the order of `times`, so pictures painted side by side still reach ffmpeg
    // in sequence. When its input buffer is full, writing waits for "drain".
    for (const pixels of await Promise.all(times.map((time) => picture(time).raw().toBuffer())))
      if (!ffmpeg.stdin.write(pixels)) await once(ffmpeg.stdin, 'drain');
  }
  // The end of the input tells ffmpeg that no more pictures come; without it, the wait for "close"
  // would not end.
  ffmpeg.stdin.end();
  const [code] = await once(ffmpeg, 'close');
  if (code) throw new Error('ffmpeg could not make the film');
  console.log(`${file}: ${(statSync(file).size / 1024).toFixed(0)} KB`);
}

const times = process.argv.slice(2).map(Number);
for (const time of times)
  await picture(time)
    .png()
    .toFile(join(rootFolder, 'shots', `clip-${time}.png`));
if (!times.length) await film(join(rootFolder, 'content/video/clip.mp4'));
