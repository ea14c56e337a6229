/*
 * Compares the texts that the game asks for with those in the help and spoken files, and reports
 * what doesn't match in either direction. textSlips collects the wanted names by searching the
 * source and from tables such as wordModes, then lists written names without a use, wanted texts
 * without content, and word modes that the general explanation leaves out.
 */
import { levelHelp } from '../../src/core/rules/levelType';
import { titles } from '../../src/core/rules/titles';
import { LADDER, wordModes } from '../../src/core/rules/wordMode';
import { courseNames } from '../../src/core/tables/courseNames';
import { questions } from '../../src/core/tables/questions';
import { textsIn } from '../pack/inputs';
import { type Slip, slipAt } from '../slips';
import { islands } from '../words/lessonFiles';
import { fileOf } from '../written';
import { help, helpParts } from './help';
import { spoken, spokenParts } from './spoken';

const HELP = 'texts/help.txt';
const SPOKEN = 'texts/spoken.txt';

/** By what buttons ask for help. */
const ASKED = /(?:show(?:Help|Topics)(?:\(|, this, )|help: )'([^']+)'/g;

/** The text that explains all word modes. */
const ALL_MODES = '关卡选择';

/**
 * An underscore is neither letter nor digit, so "start_now" gives two words. Text without words
 * gives an empty list.
 */
const wordsIn = (text: string) => text.match(/[\p{L}\p{N}]+/gu) ?? [];

const questionVoices = [...questions, 'any'].map((name) => `guide/ask/${name}`);

/**
 * An empty text counts as missing, too.
 */
const missing = (path: string, names: string[], texts: Record<string, unknown>): Slip[] =>
  names
    .filter((name) => !texts[name])
    .map((name) => ({
      file: fileOf(path),
      name,
      fault: [
        '游戏里要用这段文字，请补上，或者改正它的名字',
        'the game asks for this text; write one, or mend its name',
      ],
    }));

/** Texts that are asked for and not there, and names by which nobody asks, as misspelled ones. */
export function textSlips(): Slip[] {
  const code = textsIn('src', 'content/skeletons/films').join('\n');
  const asked = new Set([
    ...[...code.matchAll(ASKED)].map(([, name]) => name),
    ...Object.values(wordModes).map(({ name }) => name),
    ...Object.values(levelHelp),
    ...islands.map((island) => `${titles.getIslandName(island)}`),
    courseNames.phonics,
    courseNames.typing,
  ]);
  // Voice names are tested word by word against this set, so a name passes even if the source
  // never holds it whole.
  const known = new Set(wordsIn(code));
  const names = helpParts.map(({ name }) => name);
  const folders = spokenParts.map(({ name }) => name);
  // A line without a name before its colon gets an empty text, which has no words and so is never
  // called strange below.
  const voices = spokenParts.flatMap(({ lines }) =>
    lines.map((line) => ({ ...line, text: line.text.match(/^\w+(?=:)/)?.[0] ?? '' })),
  );
  const strange = [
    ...names.filter(({ text }) => !text.startsWith('{') && !asked.has(text)),
    ...[...folders, ...voices].filter(({ text }) => !wordsIn(text).every((word) => known.has(word))),
  ];
  return [
    ...strange.map((line) =>
      slipAt(line, [
        '游戏里没有地方用这个名字，是不是写错了？',
        'nobody asks for a text of this name; is it misspelled?',
      ]),
    ),
    ...missing(HELP, [...asked], help),
    ...missing(SPOKEN, questionVoices, spoken),
    ...LADDER.map((mode) => wordModes[mode].name)
      .filter((name) => !`${help[ALL_MODES]}`.includes(name))
      .map(
        (name): Slip => ({
          file: fileOf(HELP),
          name: ALL_MODES,
          fault: [`没有说明“${name}”是什么，请加一行`, `doesn't say what ${name} is; add a line`],
        }),
      ),
  ];
}
