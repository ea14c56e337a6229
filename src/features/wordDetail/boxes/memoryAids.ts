/*
 * Builds the boxes that help a player remember a word: its parts, a tip, words of the same family
 * and the tree of derived words. Nested dictionary data is flattened in the constructors, so that
 * `row` deals with one line, word or tree node at a time. Two of the boxes also work out a count
 * from their first family or tree and pass it to `DetailBox`. Texts with marks go through
 * `markedRuns`, and voice paths need the text without those marks.
 */
import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { Affix, AffixWord, Derivative, DictionaryEntry } from '../../../net/protocol/dictionary';
import { wordVoice } from '../../../sound/voicePaths';
import { tipName } from '../../../text/memoryTip';
import type { StyledRun } from '../../../text/styledRun';
import { DetailBox } from './DetailBox';
import { MAIN, markedRuns, QUIET, styledRow, TAUGHT, textRow } from './rows';
import { SPOKEN_WIDTH, SpokenRow } from './SpokenRow';

type Part<Name extends keyof DictionaryEntry> = NonNullable<DictionaryEntry[Name]>;

const FEW_WORDS = 2;
const FEW_NODES = 3;
const INDENT = 30;

/** What the word is put together from, and how to remember that. */
export class ZhujiBox extends DetailBox<{ text: string; color: string }> {
  constructor({ prefix, stem, suffix, explain }: Part<'cigenzhuji'>, bgIdx = 1) {
    // The order of the keys here is the order of the lines. A part that is absent or has an empty
    // `detail` adds no line; a prefix with the detail "re" and the explanation "again" gives
    // "[前缀]re again".
    const parts = Object.entries({ 前缀: prefix, 词根: stem, 后缀: suffix }).flatMap(([name, part]) =>
      part?.detail ? [{ text: `[${name}]${part.detail} ${part.explain}`, color: QUIET }] : [],
    );
    const lines = [...parts, { text: explain, color: MAIN }];
    // The explanation always comes last, so the count passed on is one more than the number of
    // parts found.
    super('词根助记', lines, bgIdx, lines.length);
  }

  protected row({ text, color }: { text: string; color: string }) {
    return textRow(text, color);
  }
}

/** A tip by which the word is remembered: what it sounds like, or how it is spelled or used. */
export class XieyinZhujiBox extends DetailBox<string> {
  constructor(tip: string, bgIdx: number) {
    const name = tipName(tip);
    // Only the name 谐音 is lengthened for the title; other names from `tipName` are used as they
    // are.
    super(name === '谐音' ? '谐音助记' : name, [tip], bgIdx);
  }

  protected row(tip: string) {
    return textRow(tip, QUIET);
  }
}

/** Words of one family, made with the same part. */
export class WordRootBox extends DetailBox<AffixWord> {
  constructor(data: Part<'wisdom'>, bgIdx: number) {
    // A family without a word list becomes an empty one, so it adds no rows but still holds its
    // place as a possible first family.
    const families = data.map(({ wordAffixInfoList: words = [] }) => words);
    // The count is taken from the first family alone: 1 if it has one word, 2 if it has five.
    // `data` must have at least one family, which `kind` in boxes.ts ensures by building no box
    // for an empty list.
    super('同根词', families.flat(), bgIdx, Math.min(FEW_WORDS, families[0].length));
  }

  protected row(word: AffixWord) {
    // These keys are printed as the names in brackets, and their order is the order of the lines
    // below the word.
    const affixes = {
      前缀: word.wordPrefixAffixList,
      词根: word.wordRootAffixList,
      后缀: word.wordSuffixAffixList,
    };
    return new SpokenRow(
      [wordVoice(word.word, GameData.useUS)],
      styledRow([...markedRuns(word.labelWord, true), ...memoryRuns(word)], SPOKEN_WIDTH),
      ...Object.entries(affixes).flatMap(([name, list = []]) =>
        list.map(({ affix, content }: Affix) =>
          textRow(`[${name}] ${affix} ${content}`, QUIET, SPOKEN_WIDTH),
        ),
      ),
    );
  }
}

/** Marked texts come before plain ones. */
function memoryRuns({
  wordRememberMethodHighlight: marked = [],
  wordRememberMethodList: plain = [],
}: AffixWord): StyledRun[] {
  // `markedRuns` reports a mark only through its colour, so comparing with `TAUGHT` is how the
  // marked pieces are found again. Here they turn bold and black instead of red, with the rest in
  // the quiet colour.
  if (!marked.length) return plain.map((str) => ({ str, color: QUIET }));
  return marked.flatMap((text) => [
    { str: ' = ', color: MAIN },
    ...markedRuns(text).map(({ str, color }) =>
      color === TAUGHT ? { str, color: MAIN, bold: true } : { str, color: QUIET },
    ),
  ]);
}

/** Words that grew out of each other. */
export class DerivativeTreeBox extends DetailBox<Derivative> {
  constructor(trees: readonly Derivative[], bgIdx: number) {
    // The first three nodes are taken before undrawn ones are filtered out. A root at level 0
    // followed by two children at level 1 therefore gives a count of 2, not 3. There must be a
    // first tree.
    const first = branch(trees[0]).slice(0, FEW_NODES);
    super('派生树', trees.flatMap(branch).filter(isDrawn), bgIdx, first.filter(isDrawn).length);
  }

  protected row({ word, character, meanCn, level, ...parts }: Derivative) {
    // Level 1 starts at the left edge and each deeper level moves in by 30. The width shrinks by
    // the same amount, so right edges stay in line: level 3 has an indent of 60 and a width of
    // 262.
    const indent = INDENT * (level - 1);
    const width = SPOKEN_WIDTH - indent;
    const runs = markedRuns(word, true);
    const { prefixList = [], rootList = [], suffixList = [] } = parts;
    // The voice path is built from the joined runs, since `word` itself still contains the marks.
    const line = new SpokenRow(
      [wordVoice(runs.map(({ str }) => str).join(''), GameData.useUS)],
      styledRow([...runs, { str: ` ${character}${meanCn}`, color: MAIN }], width),
      ...[...prefixList, ...rootList, ...suffixList].map((text) => textRow(text, QUIET, width)),
    );
    return assign(line, { x: indent });
  }
}

/** A node and all below it, in reading order. */
const branch = (node: Derivative): Derivative[] => [node, ...(node.child ?? []).flatMap(branch)];

/**
 * Nodes at level 0 or below get no row of their own, which also keeps the indent from going
 * negative; their children are still listed, because `branch` runs before this filter.
 */
const isDrawn = ({ level }: Derivative) => level > 0;
