import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

// npm run licences: what the page ships and what the server runs, with the licences that the packages themselves name.
// With the name of a file, the texts of all licences of the page go there: who publishes it has to pass them on.

interface Package {
  name: string;
  version: string;
  license?: string;
  dependencies?: Record<string, string>;
  optionalDependencies?: Record<string, string>;
}
type Found = Package & { folder: string };

/** What a package holds beside its own code, under other terms than it names. */
const INSIDE: Record<string, string> = {
  '@echogarden/espeak-ng-emscripten':
    'speaks the words. It stays on the server: players get recordings, which the GPL leaves free. But whoever hands the server on does so under the GPL, with its source.',
  '@mediabunny/aac-encoder': 'holds the AAC encoder of FFmpeg (LGPL). AAC may need a patent licence.',
  'h264-mp4-encoder': 'holds libmp4v2 (MPL-1.1). H.264 may need a patent licence.',
  'wasm-media-encoders': 'holds the MP3 encoder LAME (LGPL).',
};

const read = (folder: string): Package => JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));

/** Packages lie beside or above the one that needs them. Those of other systems are missing. */
function folderOf(name: string, from: string): string | undefined {
  const folder = join(from, 'node_modules', name);
  if (existsSync(folder)) return folder;
  return dirname(from) === from ? undefined : folderOf(name, dirname(from));
}

/** These packages with all that they need. Types are gone before anything runs. */
function withNeeds(names: string[], from = process.cwd(), found = new Map<string, Found>()) {
  for (const name of names.filter((each) => !each.startsWith('@types/'))) {
    const folder = folderOf(name, from);
    if (!folder || found.has(folder)) continue;
    const known = read(folder);
    found.set(folder, { ...known, folder });
    withNeeds(Object.keys({ ...known.dependencies, ...known.optionalDependencies }), folder, found);
  }
  return found;
}

const IMPORT = /(?:from|import\() ?'((?:@[^/']+\/)?[^./'][^/']*)/g;

/** What the code of the page imports, and its fonts and drawings. */
function ofPage(name: string) {
  return imported.has(name) || /^@(fontsource|iconify-json)\//.test(name);
}
const imported = new Set(
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts'))
    .flatMap((file) => [...readFileSync(join('src', file), 'utf8').matchAll(IMPORT)].map(([, name]) => name)),
);

const lineOf = ({ name, version, license = 'see its text' }: Package) =>
  `${license.padEnd(18)} ${name} ${version}${INSIDE[name] ? `: ${INSIDE[name]}` : ''}`;
/** Drawings come without a text, but say whose they are. */
const textOf = ({ folder }: Found) =>
  readdirSync(folder)
    .filter((file) => /^(licen[cs]e|copying|notice|info\.json)/i.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8').trim())
    .join('\n\n');

const needed = Object.keys(read('.').dependencies ?? {});
const page = withNeeds(needed.filter(ofPage));
const server = [...withNeeds(needed.filter((name) => !ofPage(name)))].filter(([folder]) => !page.has(folder));
const sorted = (packages: Iterable<Found>) => [...packages].sort((a, b) => a.name.localeCompare(b.name));

const [, , file] = process.argv;
if (file) {
  const parts = sorted(page.values()).map((each) => `${lineOf(each)}\n\n${textOf(each)}`);
  writeFileSync(file, `${parts.join(`\n\n${'-'.repeat(72)}\n\n`)}\n`);
} else {
  console.log(`In the page, with its fonts and drawings:\n${sorted(page.values()).map(lineOf).join('\n')}\n`);
  console.log(
    `On the server alone:\n${sorted(server.map(([, each]) => each))
      .map(lineOf)
      .join('\n')}`,
  );
  console.log(`${'BSD-2-Clause'.padEnd(18)} server/speech/phones.bin: its text lies beside it`);
}
