import { gameRecords } from '../../src/core/tables/miniGames';
import { Unfit } from '../slips';
import { check, type Line, partsOf, readLine, readLines } from '../written';

/** Help that is shown as pictures: the lines that each picture holds under its title. */
export const helpPictures: Record<string, { title: string; lines: string[] }> = Object.fromEntries(
  partsOf('texts/helpPictures.txt').map(({ name, lines }) => {
    const [picture, title = picture] = name.text.split(' ');
    return [picture, { title, lines: readLines(lines, (text) => text) }];
  }),
);

const joined = (lines: readonly string[]) => lines.join('\n').trim();

export const helpParts = partsOf('texts/help.txt');
const shared = Object.fromEntries(
  helpParts
    .filter(({ name }) => name.text.startsWith('{'))
    .map(({ name, lines }) => [name.text, joined(lines.map(({ text }) => text))]),
);

/** Each that isn't there is named once, wherever texts take it in. */
const missed = new Set<string>();

function takeIn(name: string) {
  if (missed.has(name)) return '';
  if (!shared[name]) missed.add(name);
  return shared[check(name, Object.keys(shared))];
}

function readText(text: string) {
  const [, pictures] = text.split('图示:');
  for (const name of pictures?.split('-') ?? []) check(name, ['世界地图', ...Object.keys(helpPictures)]);
  return text.replace(/\{.*?(\}|$)/g, takeIn);
}

function readTopic(text: string): [topic: string, text: string] {
  const [, topic, told] = /^- (.+?)：(.+)$/.exec(text) ?? [];
  if (!told) throw new Unfit('每个主题要写成：- 名称：内容', 'write each topic as - name：text');
  return [topic, told];
}

const readHelp = (lines: Line[]) =>
  lines[0]?.text.startsWith('- ')
    ? Object.fromEntries(readLines(lines, readTopic))
    : joined(lines.map((line) => readLine(line, readText, '')));

/** Help behind the question marks, by the name by which screens ask for it. */
export const help: Record<string, string | Record<string, string>> = Object.fromEntries([
  ...helpParts
    .filter(({ name }) => !name.text.startsWith('{'))
    .map(({ name, lines }) => [name.text, readHelp(lines)]),
  ...gameRecords.map(({ name, helpName = name, help }) => [helpName, joined(help)]),
]);
