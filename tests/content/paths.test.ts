/*
 * Compares the paths that the program and its rules name with `public/version.json`, so the game
 * has to be packed before this runs.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { readWishes } from '../../content/pack/inputs';
import { arenaOf, groundOf, SEASONS } from '../../src/core/rules/arena';
import type { VersionFile } from '../../src/engine/formats';

const packed = JSON.parse(readFileSync('public/version.json', 'utf8')) as VersionFile;

it('has a file for every sound, figure and table that the program names', () => {
  const { files = [] } = readWishes();
  // Without a known path in the list, an empty list would pass the next check.
  expect(files).toContain('sound/click.wav');
  expect(files.filter((path) => !(path in packed))).toEqual([]);
});

it('has a picture of every place where words are fought for, each season another', () => {
  const seasons = SEASONS.map((_, i) => groundOf({ island: 1, level: 1, unit: i + 1 }));
  const places = new Set([...seasons, ...[2, 3, 4, 5, 6, 7].map(arenaOf)]);
  // Six arenas and one ground for each season; two that shared a picture would make the set
  // smaller.
  expect(places.size).toBe(10);
  expect([...places].filter((path) => !(path in packed))).toEqual([]);
});
