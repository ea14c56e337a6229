type Json = Record<string, unknown>;

const DEEP = 20_000;
const nested = (depth: number) => `${'['.repeat(depth)}${']'.repeat(depth)}`;

/** JSON texts that stand where something else should. */
const ODD = [
  'null',
  'true',
  '""',
  '"x"',
  '[]',
  '{}',
  '-1',
  '0.5',
  '1e999',
  '-1e308',
  '123456789012345678901234567890',
  '"123456789012345678901234567890"',
  '{"__proto__":{"harm":1}}',
  '[{"constructor":{"prototype":{"harm":1}}}]',
  '{"toString":1,"length":-1}',
  '"\\u0000\\ud800"',
  nested(DEEP),
];
const ODD_KEYS = ['__proto__', 'constructor', 'prototype', 'toString', 'hasOwnProperty', ''];

/** Breaks messages in every way that chance thinks of. Some come out whole, as bytes of another encoding. */
export function frameBreaker(random: () => number) {
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];

  /** Puts the odd value, as text, into one place of the record, or beside its fields. */
  function spoiled(frame: Json) {
    const hole = '@odd@';
    const copy = structuredClone(frame);
    let place = copy;
    for (;;) {
      const keys = Object.keys(place);
      const key = random() < 0.2 || !keys.length ? pick(ODD_KEYS) : pick(keys);
      const inner = Object.hasOwn(place, key) ? place[key] : undefined;
      if (inner && typeof inner === 'object' && random() < 0.8) {
        place = inner as Json;
        continue;
      }
      Object.defineProperty(place, key, { value: hole, enumerable: true, configurable: true });
      return JSON.stringify(copy).replace(`"${hole}"`, () => pick(ODD));
    }
  }

  const cut = (text: string) => text.slice(0, Math.floor(random() * text.length));
  const ways: ((frame: Json) => string | Buffer)[] = [
    spoiled,
    spoiled,
    spoiled,
    (frame) => cut(JSON.stringify(frame)),
    (frame) => `${cut(JSON.stringify(frame))}${pick(ODD)}`,
    (frame) => `\ufeff${JSON.stringify(frame)}`,
    (frame) => Buffer.from(JSON.stringify(frame), 'utf16le'),
    (frame) => Buffer.from(cut(JSON.stringify(frame)), 'latin1'),
    () => Buffer.from(Array.from({ length: 50 }, () => Math.floor(random() * 256))),
    () => pick(ODD),
  ];
  return (frame: Json) => pick(ways)(frame);
}
