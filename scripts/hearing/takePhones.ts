/**
 * Makes server/speech/phones.bin: how the single sounds of English are told apart, learned from many people's speech.
 * It is the smallest part of the model in Debian's package "pocketsphinx-en-us", which must be installed.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import {
  BANDS,
  DENSITIES,
  HIGHEST,
  LIFTER,
  LOWEST,
  PHONES,
  SIZE,
  STATES,
  VIEWS,
} from '../../server/speech/model';
import { stop } from '../setup.mjs';

const FOLDER = '/usr/share/pocketsphinx/model/en-us/en-us/';

function expect(name: string, found: unknown, expected: unknown) {
  if (`${found}` !== `${expected}`)
    stop(`The package has another ${name} than server/speech/model.ts: ${found}, and not ${expected}`);
}

const settings = readFileSync(`${FOLDER}feat.params`, 'latin1');
for (const [name, value] of Object.entries({ lowerf: LOWEST, upperf: HIGHEST, nfilt: BANDS, lifter: LIFTER }))
  expect(name, new RegExp(`-${name} (.*)`).exec(settings)?.[1], value);

/** A text head, its mark of the byte order, seven counts, and then numbers. */
function numbers(name: string) {
  const file = readFileSync(FOLDER + name);
  const head = file.indexOf('endhdr\n') + 7 + 4;
  const counts = Array.from({ length: 4 }, (_, i) => file.readInt32LE(head + 4 * i));
  expect(`phones, views, densities and size of "${name}"`, counts, [PHONES.length, VIEWS, DENSITIES, SIZE]);
  const at = head + 7 * 4;
  return Array.from({ length: (file.length - at) >> 2 }, (_, i) => file.readFloatLE(at + 4 * i));
}

/** The shares of single phones, which come first among those of all states. */
function shares() {
  const file = readFileSync(`${FOLDER}sendump`);
  let at = 0;
  for (let length = -1; length; at += 4 + length) length = file.readInt32LE(at);
  const states = file.readInt32LE(at + 4);
  return (view: number, density: number, state: number) =>
    file[at + 8 + (view * DENSITIES + density) * states + state];
}

const middles = numbers('means');
const spreads = numbers('variances');
const share = shares();
const scales = Array.from({ length: VIEWS * SIZE }, (_, direction) => {
  const [view, k] = [Math.floor(direction / SIZE), direction % SIZE];
  const here = middles.filter((_, i) => i % SIZE === k && Math.floor(i / SIZE / DENSITIES) % VIEWS === view);
  return Math.max(...here.map(Math.abs)) / 127;
});
const bytes: number[] = [];
for (let phone = 0; phone < PHONES.length; phone++)
  for (let view = 0; view < VIEWS; view++)
    for (let density = 0; density < DENSITIES; density++) {
      const from = ((phone * VIEWS + view) * DENSITIES + density) * SIZE;
      for (let k = 0; k < SIZE; k++) bytes.push(Math.round(middles[from + k] / scales[view * SIZE + k]));
      for (let k = 0; k < SIZE; k++)
        bytes.push(Math.max(Math.round(15 * Math.log(Math.max(spreads[from + k], 1e-4))), -128));
      for (let state = 0; state < STATES; state++) bytes.push(share(view, density, phone * STATES + state));
    }
const file = Buffer.concat([Buffer.from(Float32Array.from(scales).buffer), Buffer.from(bytes)]);
writeFileSync(new URL('../../server/speech/phones.bin', import.meta.url), file);
console.log(`phones.bin: ${file.length} bytes`);
