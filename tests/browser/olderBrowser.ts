import bcd from '@mdn/browser-compat-data/forLegacyNode';
import type { CompatStatement, Identifier } from '@mdn/browser-compat-data/types';
import type { Page } from 'playwright-core';
import { target } from '../../scripts/oldestBrowsers';

const oldest = target.map((name) => /^(\D+)(\d+)$/.exec(name)?.slice(1) as ['chrome', string]);

/** Whether one of the oldest browsers lacks it. Under another name, or when somebody switches it on, doesn't count. */
const isMissing = ({ support }: CompatStatement) =>
  oldest.some(
    ([browser, version]) =>
      ![support[browser] ?? []]
        .flat()
        .some(
          ({ version_added: since, flags, prefix, alternative_name }) =>
            !flags &&
            !prefix &&
            !alternative_name &&
            Number.parseFloat(`${since}`.replace('≤', '')) <= +version,
        ),
  );

/** The parts of an interface or of the language that are missing, by name; "json_static" is no part of its instances. */
const missingIn = (parts: object) =>
  Object.entries(parts as Record<string, Identifier>)
    .filter(([, { __compat }]) => __compat && isMissing(__compat))
    .map(([name]) => name);

const { Window, ...interfaces } = bcd.api;
const owners = { ...interfaces, ...bcd.javascript.builtins };
const MISSING = [
  ...Object.entries(owners).map(([owner, parts]) => [owner, missingIn(parts)] as const),
  ['globalThis', [...missingIn(owners), ...missingIn(Window)]] as const,
];

/** Takes away from a page what the oldest browsers don't have, by the tables of MDN. */
export const asInOldest = (page: Page) =>
  page.addInitScript((missing) => {
    const TypedArray = Object.getPrototypeOf(Uint8Array);
    for (const [name, lost] of missing) {
      const owner = name === 'TypedArray' ? TypedArray : Reflect.get(globalThis, name);
      for (const part of lost) {
        if (owner) Reflect.deleteProperty(owner, part.replace('_static', ''));
        if (owner?.prototype) Reflect.deleteProperty(owner.prototype, part);
      }
    }
  }, MISSING);
