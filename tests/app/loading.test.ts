/*
 * Checks the loading overlay, the report about a load that hangs, and the arithmetic of sizes and
 * speeds behind both. The overlay is driven through Tool and found again on the screen stack,
 * while LoadMeter is fed directly by a helper. Time moves only by step or wallClock.advance, so
 * limits can be met from both sides. The overlay and the report spy outlive a single test, so
 * beforeEach hides the one and clears the other.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { LoadMeter } from '../../src/app/loading/loadMeter';
import type { SmallLoading } from '../../src/app/loading/SmallLoading';
import { formatSpeed } from '../../src/app/loading/stallReport';
import { Tool } from '../../src/app/Tool';
import { screens } from '../../src/engine/stack';
import { wallClock } from '../../src/engine/time/clock';
import { DebugManager } from '../../src/net/DebugManager';
import { setRandom, step, useFiles } from '../support/engine';

const report = vi.spyOn(DebugManager, 'reportError').mockImplementation(() => {});
const overlay = () => screens.find<SmallLoading>('SmallLoading');

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  report.mockClear();
  useFiles({ 'a/one.json': [1], 'two.json': [2] });
  Tool.hiedLoading();
});

it('covers the game until it is told to go, with what is loaded and how far', async () => {
  const heard: unknown[] = [];
  Tool.showLoading();
  Tool.showLoading();
  const items = [{ url: ['a/one.json', 'two.json'] }, { url: 'gone.json' }];
  Tool.loadWithProgress(
    items,
    () => heard.push('done'),
    (part, name, { total }) => heard.push([part.toFixed(2), name, total]),
  );
  expect(overlay()?.percentTxt.text).toBe('马上就好… 0%');
  await step(100);
  // Three addresses make steps of a third. The missing gone.json counts as finished too, otherwise
  // the load would never reach 1.00 and 'done'.
  expect(heard).toEqual([['0.33', 'one.json', 3], ['0.67', 'one.json', 3], ['1.00', 'one.json', 3], 'done']);
  expect(overlay()?.percentTxt.text).toBe('马上就好… 100%');
  Tool.hiedLoading();
  expect(overlay()).toBeUndefined();
  // A new showing starts at 0% and doesn't keep the 100% of the last load.
  Tool.showLoading();
  expect(overlay()?.percentTxt.text).toBe('马上就好… 0%');
});

it('reports a load that hangs, 80 seconds after the overlay was shown last', () => {
  Tool.showLoading();
  wallClock.advance(50_000);
  Tool.showLoading();
  wallClock.advance(2500);
  const info = { total: 20, loaded: 9, totalSize: 4 * 1024 ** 2, loadedSize: 1024 ** 2, downloadSpeed: 2048 };
  Tool.updateLoadingProgress(0.45, 'map.atlas', info);
  // The second showing restarted the count, so the first 50 seconds don't matter: 2.5 + 77.4 =
  // 79.9 seconds, just short of the limit. The next 200 ms cross it.
  wallClock.advance(77_400);
  expect(report).not.toHaveBeenCalled();
  wallClock.advance(200);
  expect(report.mock.calls).toEqual([
    [
      '黑色loading页资源加载超过80秒，当前文件：map.atlas，进度：45.00%，已加载：9/20，' +
        '文件大小：1.00MB/4.00MB，下载速度：2.0 KB/s，显示时长：80.0秒，首次进度更新延迟：2.5秒',
      '网络异常',
      expect.objectContaining({ progress: 0.45, showTimeMs: 80_000, updateDelayMs: 2500 }),
    ],
  ]);
  Tool.showLoading();
  wallClock.advance(79_900);
  // Hiding at 79.9 seconds calls the report off; the 10 seconds after it add no second one.
  Tool.hiedLoading();
  wallClock.advance(10_000);
  expect(report).toHaveBeenCalledOnce();
});

test.each([
  [Number.NaN, '0 B/s'],
  [-1, '0 B/s'],
  [1023, '1023.0 B/s'],
  [1024, '1.0 KB/s'],
  [1048576, '1.0 MB/s'],
])('a speed of %d reads %s', (bytes, text) => {
  expect(formatSpeed(bytes)).toBe(text);
});

/** A load told in steps: after so many milliseconds, this part. */
function measure(total: number, bytes: number, ...steps: [ms: number, part: number][]) {
  const meter = new LoadMeter(total);
  return steps.map(([ms, part]) => {
    wallClock.advance(ms);
    // The copy keeps each reading as it was, whatever the meter does to its object in later
    // updates.
    return { ...meter.update(part, bytes) };
  });
}

test('without known sizes each file counts 300 KiB, and quick reports change nothing', () => {
  // 4 files of 300 * 1024 bytes make 1228800. The report after 50 ms is too early to measure a
  // size or speed. At 1000 ms half is there, 614400 bytes in one second, and a report without
  // progress leaves that speed standing.
  const [quick, first, same] = measure(4, 0, [50, 0.25], [950, 0.5], [500, 0.5]);
  expect(quick).toEqual({ total: 4, loaded: 1, totalSize: 1228800, loadedSize: 0 });
  expect(first).toMatchObject({ loaded: 2, loadedSize: 614400, downloadSpeed: 614400 });
  expect(same.downloadSpeed).toBe(614400);
});

test('the speed stays between its bounds, without the extremes of its samples', () => {
  setRandom(() => 0.5);
  // 6,000,000 bytes in one second are cut to the upper bound of 5 * 1024 * 1024.
  const [first] = measure(1, 12_000_000, [1000, 0.5]);
  expect(first.downloadSpeed).toBe(5242880);
  // The second step brings 10,000 bytes in 1000 seconds, far below the lower bound. The fixed
  // random value makes the raised result exact.
  const [, slow] = measure(1, 100_000, [1000, 0.1], [1_000_000, 0.2]);
  expect(slow.downloadSpeed).toBe(10240 + 2560);
  // Four steps bring 100,000 bytes a second and the last one 500,000; that single leap must not
  // show in the speed.
  const parts = [0.1, 0.2, 0.3, 0.4, 0.9].map((part): [number, number] => [1000, part]);
  const speeds = measure(1, 1_000_000, ...parts).map(({ downloadSpeed }) => Math.round(downloadSpeed ?? 0));
  expect(speeds).toEqual([100000, 100000, 100000, 100000, 100000]);
  setRandom();
});
