import { EventEmitter } from 'node:events';
import type { ServerResponse } from 'node:http';
import { expect, test, vi } from 'vitest';
import type { Need } from '../../content/pack/soonestFirst';
import { FairPlaces } from '../../server/content/FairPlaces';

test('who waits for much comes after all who wait for little, also after a whole class behind one address', () => {
  const later = vi.spyOn(performance, 'now').mockReturnValue(0);
  const places = new FairPlaces(10);
  const ask = (remoteAddress: string, device = '') => {
    const cookie = device && `device=${device.padStart(36, '0')}`;
    const response = Object.assign(new EventEmitter(), {
      req: { headers: { cookie }, socket: { remoteAddress } },
    }) as unknown as ServerResponse;
    let asked: Need | undefined;
    places.wait(response, (need) => {
      asked = need;
      return new Promise(() => {});
    });
    return { response, need: asked as Need };
  };
  const script = Array.from({ length: 300 }, () => ask('10.0.0.1').need.place);
  const pupils = Array.from({ length: 40 }, (_, i) => ask('10.0.0.1', `${i}`).need.place);
  expect(Math.max(...pupils)).toBeLessThan(script[1]);
  expect(ask('10.0.0.2').need.place).toBe(0);
  // However many come from elsewhere, the pupils have their turn.
  later.mockReturnValue(20);
  expect(ask('10.0.0.4').need.place).toBeGreaterThan(Math.max(...pupils));
  later.mockRestore();

  const { response, need } = ask('10.0.0.3');
  response.emit('close');
  expect(need.isAbsent).toBe(true);
});
