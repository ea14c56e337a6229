import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { readWishes } from '../../content/pack/inputs';
import type { VersionFile } from '../../src/engine/formats';

it('has a file for every sound, figure and table that the program names', () => {
  const packed = JSON.parse(readFileSync('public/version.json', 'utf8')) as VersionFile;
  const { files = [] } = readWishes();
  expect(files).toContain('sound/click.wav');
  expect(files.filter((path) => !(path in packed))).toEqual([]);
});
