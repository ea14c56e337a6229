import { afterAll, beforeAll, expect, test } from 'vitest';
import { Client, closeAll, serve } from './client';

let server: Awaited<ReturnType<typeof serve>>;
beforeAll(async () => {
  server = await serve();
});
afterAll(closeAll);

/** The first one who asks for a film waits until it is made. */
const MAKING = 180_000;

const FILMS = [
  'assets/videos/nobody/knows.mp4',
  'assets/videos/common/aboutCiyu.mp4',
  'assets/videos/eyeDefend.mp4',
  'assets/phonics/group/none-.mp4',
  'common/mp4/202106041.mp4',
];

test(
  'every film has an address that plays, whether its key is a path or a whole address',
  async () => {
    const { client } = await Client.play(server, 'demo');
    for (const film of FILMS)
      for (const [path, ObjKey] of [
        ['Account.GetOssUrl', film],
        ['Account.GetOssCdnUrl', `https://elsewhere.test/${film}`],
      ]) {
        const { Data } = await client.ask(path, { ObjKey });
        const response = await fetch(server.url + Data.ObjUri, { method: 'HEAD' });
        expect([response.status, response.headers.get('Content-Type')], film).toEqual([200, 'video/mp4']);
      }
  },
  MAKING,
);

test(
  'players get the part of a film that they ask for',
  async () => {
    const ask = async (Range?: string) => {
      const response = await fetch(`${server.url}/${FILMS[0]}`, { headers: Range ? { Range } : {} });
      const bytes = Buffer.from(await response.arrayBuffer());
      return { status: response.status, range: response.headers.get('Content-Range'), bytes };
    };
    const { status, bytes: film } = await ask();
    expect([status, film.toString('latin1', 4, 8)]).toEqual([200, 'ftyp']);
    const size = film.length;
    for (const [asked, first, last] of [
      ['bytes=0-99', 0, 99],
      [`bytes=${size - 10}-`, size - 10, size - 1],
      ['bytes=-5', size - 5, size - 1],
      [`bytes=100-${size * 2}`, 100, size - 1],
    ] as const) {
      const part = await ask(asked);
      expect(part, asked).toMatchObject({ status: 206, range: `bytes ${first}-${last}/${size}` });
      expect(part.bytes.equals(film.subarray(first, last + 1)), asked).toBe(true);
    }
    expect(await ask(`bytes=${size}-`)).toMatchObject({ status: 416, range: `bytes */${size}` });
  },
  MAKING,
);

test('the legal pages stand at the root', async () => {
  for (const name of ['隐私政策', '用户服务协议']) {
    const response = await fetch(`${server.url}/${encodeURIComponent(name)}.htm`);
    expect(response.headers.get('Content-Type')).toContain('text/html');
    expect(await response.text()).toContain('</h1>');
  }
});
