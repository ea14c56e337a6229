import type { Label } from '../engine/text/label';
import { textWidth } from '../engine/text/measure';
import { piecesOf } from '../engine/text/wrap';
import { label } from './text';

/** The text of an alert or a question, on the page of its panel. */
export const messageLabel = (text: string) =>
  label({
    var: 'msgTxt',
    text,
    x: 44,
    y: 76,
    width: 552,
    height: 180,
    align: 'center',
    valign: 'middle',
    wordWrap: true,
    bold: true,
  });

/** Writes a text as large as the room of its label allows, up to this size, on as many lines as that takes. */
export function writeMessage(message: Label, text: string, largest = 30) {
  message.text = text;
  for (let size = largest; size > 1; size *= 0.95) {
    message.fontSize = 2 * size;
    if (!message.maxScrollY && !partsWords(message)) return;
  }
}

/** The same for a label in a row: it takes no more than the text needs of this width. */
export function writeInRow(words: Label, text: string, widest: number, largest: number) {
  words.width = 2 * widest;
  writeMessage(words, text, largest);
  words.width = words.textWidth;
}

/** Children read no smaller signs on a phone. */
const SMALLEST = 20;
/** A meaning or a note in brackets, with the mark before it. */
const PART = /[；，]?(（[^）]*）?|[^；，（]+)/g;
const partsOf = (meanings: string): string[] => meanings.match(PART) ?? [];
const unmarked = (part: string) => part.replace(/^[；，]/, '');

/** A meaning goes with its notes, a note alone. Something is always told. */
function leaveOut(told: string[], place: number) {
  let [from, end] = [place, place + 1];
  if (!unmarked(told[place]).startsWith('（')) {
    while (from && !/^[；，]/.test(told[from])) from--;
    while (told[end]?.startsWith('（')) end++;
  }
  if (end - from === told.length) [from, end] = [place, place + 1];
  const [mark] = told.splice(from, end - from)[0];
  // What followed a note begins the meaning now.
  if (/[；，]/.test(mark) && /^[^；，（]/.test(told[from] ?? '；')) told[from] = mark + told[from];
}

/**
 * Writes what a word means. Where not all of it could be read, the last meanings are left out, and before them those that
 * `others` beside it have, too.
 */
export function writeMeanings(
  words: Label,
  meanings: string,
  largest: number,
  others: readonly string[] = [],
) {
  writeMessage(words, meanings, largest);
  const told = partsOf(meanings);
  const shared = new Set(others.flatMap(partsOf).map(unmarked));
  while (words.fontSize < 2 * SMALLEST && told.length > 1) {
    // Where none is shared, this is the last one.
    const place = told.map((part) => shared.has(unmarked(part))).lastIndexOf(true);
    leaveOut(told, place < 0 ? told.length - 1 : place);
    writeMessage(words, unmarked(told.join('')), largest);
  }
}

/** A line would end within a word. */
const partsWords = (message: Label) =>
  piecesOf(message.text).some((word) => textWidth(word.trimEnd(), message) > message.width);
