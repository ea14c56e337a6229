/*
 * Takes a new player through islands 1 and 2 and checks their place before and after each.
 */
import { afterEach, expect, test } from 'vitest';
import { travelOn } from '../../src/core/rules/islandProgress';
import { closeAll, serve } from './client';
import { traveller } from './traveller';

afterEach(closeAll);

test('who takes up what each level offers comes through the first two islands, and is paid for every step', async () => {
  // The server reads this object at each call, and the traveller holds the same one.
  const clock = { now: Date.UTC(2025, 2, 3, 4) };
  const { cross, place } = await traveller(await serve({ now: () => clock.now }), clock);
  for (const island of [1, 2]) {
    expect(travelOn(place()).island).toBe(island);
    const levels = await cross(island);
    expect(place()).toEqual({ island, level: levels.length });
  }
}, 120_000);
