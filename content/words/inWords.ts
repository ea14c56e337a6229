import * as british from 'n2words/en-GB';
import * as american from 'n2words/en-US';
import type { Voice } from '../sounds/speaker';

// Each step leaves plain numbers between words. They become words at last.

/** Phones, rooms and flights; but two years are no phone, nor is 2000000. */
const BY_DIGITS =
  /\b(?!(?:1\d|20)\d\d[- ](?:1\d|20)\d\d\b)(?:\d{7,}|\d{3,4}(?:[- ]\d{4,})+)(?<!00)\b|(?<=\b(?:call|dial|room|flight|number)(?: is)? )\d{3}(?<!00)\b/gi;

const phones = (text: string) =>
  text.replace(BY_DIGITS, (number) =>
    number
      .split(/[- ]/)
      .map((group) => [...group].join(' ').replaceAll('0', 'oh'))
      .join(', '),
  );

const PARTS: Record<string, string> = { 2: 'half', 4: 'quarter' };

const sums = (text: string) =>
  text
    .replace(/(?<=\d) ?- ?(?=\d+ ?=)/g, ' minus ')
    .replace(/(?<=^| )-(?=\d)/g, 'minus ')
    .replace(/(?<=\d(?:%|st|nd|rd|th)?) ?[-~] ?(?=\d)/g, ' to ')
    .replace(/(?<=\d) ?\+ ?(?=\d)/g, ' plus ')
    .replace(/(?<=\d) ?[×x] ?(?=\d)/g, ' times ')
    .replace(/(?<=\d) ?÷ ?(?=\d)/g, ' divided by ')
    .replace(/(?<=\d) ?= ?/g, ' equals ')
    .replace(/(?<=\d )(?=[1-9]\/[2-9]\b)/g, 'and ')
    .replace(
      /(?<![\d/])([1-9])\/([2-9])(?![\d/])/g,
      (_, some: string, of: string) => `${some} ${PARTS[of] ?? `${of}th`}${some === '1' ? '' : 's'}`,
    )
    .replace(/(?<=\d)\/(?=\d)/g, ' ');

/** What stands beside a number. */
const UNITS: Record<string, string> = {
  '¥': 'yuan',
  $: 'dollar(s)',
  '£': 'pound(s)',
  '€': 'euro(s)',
  '%': 'percent',
  '°C': 'degree(s) Celsius',
  'km/h': 'kilometre(s) an hour',
  km: 'kilometre(s)',
  m: 'metre(s)',
  cm: 'centimetre(s)',
  mm: 'millimetre(s)',
  kg: 'kilogram(s)',
  g: 'gram(s)',
  ml: 'millilitre(s)',
};
const count = (amount: string, unit: string) =>
  `${amount} ${UNITS[unit].replace('(s)', amount === '1' ? '' : 's')}`;

const amounts = (text: string) =>
  text
    // $3.50 is "three dollars fifty", but $0.50 has no dollar.
    .replace(
      /([¥$£€]) ?([1-9][\d,]*)\.(\d\d)\b/g,
      (_, unit: string, whole: string, rest: string) =>
        `${count(whole, unit)}${rest === '00' ? '' : ` ${rest}`}`,
    )
    .replace(/([¥$£€]) ?(\d[\d,.]*\b(?: [mb]illion\b)?)/g, (_, unit: string, amount: string) =>
      count(amount, unit),
    )
    .replace(/(\d[\d,.]*) ?(%|°C|km\/h|(?:[kcm]?m|k?g|ml)\b)/g, (_, amount: string, unit: string) =>
      count(amount, unit),
    )
    // a 5 dollar note
    .replace(/(?<=\ban? \d+ \w+)s(?= [a-z])/g, '');

const times = (text: string) =>
  text
    // 4.30 p.m., at 7.30
    .replace(/(?<=\d)\.(?=\d\d ?[ap]\.?m\b)|(?<=\bat \d\d?)\.(?=[0-5]\d\b(?! (?:yuan|\w*metres)))/g, ':')
    .replace(/(?<=\d) ?([ap])m\b\.?/g, ' $1.m.')
    .replace(/\b(\d\d?):00(?= [ap]\.m)/g, '$1')
    .replace(/\b(\d\d?):00\b/g, "$1 o'clock")
    .replace(/\b(\d\d?):0(?=\d\b)/g, '$1 oh ')
    .replace(/\b(\d\d?):(?=\d\d\b)/g, '$1 ')
    // 3:2 is no time, but how a match ended.
    .replace(/(?<=\d):(?=\d\b)/g, ' to ');

const MONTHS = 'January|February|March|April|May|June|July|August|September|October|November|December';
const DAY = '([12]\\d|3[01]|[1-9])(?:st|nd|rd|th)?';

const dates = (text: string) =>
  text
    .replace(
      /\b(?:Jan|Feb|Mar|Apr|Aug|Sept?|Oct|Nov|Dec)\b(?:\.?(?= \d)|(?<=\d(?:st|nd|rd|th)? \w+)(?:\.(?= [a-z]))?)/g,
      (short) => new RegExp(`${short.slice(0, 3)}\\w+`).exec(MONTHS)?.[0] ?? short,
    )
    .replace(new RegExp(`(?<=\\b(?:${MONTHS}) (?:\\d+ to )?)${DAY}\\b(?![.,]\\d)`, 'g'), '$1th')
    .replace(new RegExp(`\\b(?:the )?${DAY}(?: of)?(?= (?:${MONTHS})\\b)`, 'g'), 'the $1th of')
    // 1900, 1905 and 1949; but 2000 and 2008 as all numbers
    .replace(/\b(1[1-9])00(?=s?\b)/g, '$1 hundred')
    .replace(/\b(1[1-9])0(?=\d\b)/g, '$1 oh ')
    .replace(/\b(1[1-9]|20(?!0))(?=\d\ds?\b)/g, '$1 ');

/** An English text with its numbers as people say them: voices read figures in their own ways, and often wrongly. */
export function inWords(text: string, voice: Voice) {
  const { toCardinal, toOrdinal } = voice === 'en-us' ? american : british;
  const plain = text
    .replace(/(?<=\d)(?=[½¼¾⅓⅔])/g, ' ')
    // Full-width signs, as in "７：００", become plain ones.
    .normalize('NFKC')
    .replaceAll('⁄', '/')
    // To the synthesiser these are markup.
    .replace(/[<[\]{}]/g, ' ')
    .replace(/\b(N)o\. ?(?=\d)/gi, '$1umber ');
  return (
    dates(times(amounts(sums(phones(plain)))))
      .replace(/(?<![\d.,])([1-9][\d,]*)(?:st|nd|rd|th)/g, (_, number: string) =>
        toOrdinal(number.replaceAll(',', '')),
      )
      .replace(/\b(\d)0s\b/g, (_, tens: string) => toCardinal(`${tens}0`).replace(/y$/, 'ies'))
      .replace(/(?<=\d)\.(\d+)\b/g, (_, digits: string) => ` point ${[...digits].join(' ')}`)
      // Voices only pause between sentences when the next one begins with a capital.
      .replace(/((?<!\.)[.?!] )?\b(\d{1,3}(?:,\d{3})+|\d+)\b/g, (_, end = '', number: string) => {
        const words = toCardinal(number.replaceAll(',', ''));
        return end + (end ? words[0].toUpperCase() + words.slice(1) : words);
      })
  );
}
