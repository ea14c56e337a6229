import { GameData } from '../../../core/GameData';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import type { Affix, AffixWord, Derivative, DictionaryEntry } from '../../../net/protocol/dictionary';
import { wordVoice } from '../../../sound/voicePaths';
import { tipName } from '../../../text/memoryTip';
import type { StyledRun } from '../../../text/styledRun';
import { DetailBox } from './DetailBox';
import { MAIN, markedRuns, QUIET, styledRow, TAUGHT, textRow } from './rows';
import { SPOKEN_WIDTH, SpokenRow } from './SpokenRow';

type Part<Name extends keyof DictionaryEntry> = NonNullable<DictionaryEntry[Name]>;
type WordFamily = Part<'wisdom'>[number];

const FEW_WORDS = 2;
const FEW_NODES = 3;
const INDENT = 30;

/** What the word is put together from, and how to remember that. */
export class ZhujiBox extends DetailBox<Part<'cigenzhuji'>> {
  constructor(data: Part<'cigenzhuji'>, bgIdx = 1) {
    super('词根助记', data, bgIdx);
  }

  protected rows() {
    const { prefix, stem, suffix, explain } = this.data;
    const parts = { 前缀: prefix, 词根: stem, 后缀: suffix };
    const lines = Object.entries(parts).flatMap(([name, part]) =>
      part?.detail ? [textRow(`[${name}]${part.detail} ${part.explain}`, QUIET)] : [],
    );
    return [...lines, textRow(explain)];
  }
}

/** A tip by which the word is remembered: what it sounds like, or how it is spelled or used. */
export class XieyinZhujiBox extends DetailBox<string> {
  constructor(data: string, bgIdx: number) {
    const name = tipName(data);
    super(name === '谐音' ? '谐音助记' : name, data, bgIdx);
  }

  protected rows() {
    return [textRow(this.data, QUIET)];
  }
}

/** Words of one family, made with the same part. */
export class WordRootBox extends DetailBox<readonly WordFamily[]> {
  constructor(data: readonly WordFamily[], bgIdx: number) {
    super('同根词', data, bgIdx);
  }

  private words(all: boolean) {
    const families = this.data.map(({ wordAffixInfoList: words = [] }) => words);
    return all ? families.flat() : (families[0] ?? []).slice(0, FEW_WORDS);
  }

  protected rows(all: boolean) {
    return this.words(all).map(familyWord);
  }

  protected override get hasMore() {
    return this.words(true).length > this.words(false).length;
  }
}

function familyWord(word: AffixWord): GameNode {
  const affixes = {
    前缀: word.wordPrefixAffixList,
    词根: word.wordRootAffixList,
    后缀: word.wordSuffixAffixList,
  };
  return new SpokenRow(
    [wordVoice(word.word, GameData.useUS)],
    styledRow([...markedRuns(word.labelWord, true), ...memoryRuns(word)], SPOKEN_WIDTH),
    ...Object.entries(affixes).flatMap(([name, list = []]) =>
      list.map(({ affix, content }: Affix) => textRow(`[${name}] ${affix} ${content}`, QUIET, SPOKEN_WIDTH)),
    ),
  );
}

/** Marked texts come before plain ones. */
function memoryRuns({
  wordRememberMethodHighlight: marked = [],
  wordRememberMethodList: plain = [],
}: AffixWord): StyledRun[] {
  if (!marked.length) return plain.map((str) => ({ str, color: QUIET }));
  return marked.flatMap((text) => [
    { str: ' = ', color: MAIN },
    ...markedRuns(text).map(({ str, color }) =>
      color === TAUGHT ? { str, color: MAIN, bold: true } : { str, color: QUIET },
    ),
  ]);
}

/** Words that grew out of each other. */
export class DerivativeTreeBox extends DetailBox<readonly Derivative[]> {
  constructor(data: readonly Derivative[], bgIdx: number) {
    super('派生树', data, bgIdx);
  }

  private words(all: boolean) {
    const nodes = all ? this.data.flatMap(branch) : this.data.slice(0, 1).flatMap(branch).slice(0, FEW_NODES);
    return nodes.filter(({ level }) => level > 0);
  }

  protected rows(all: boolean) {
    return this.words(all).map(derivedWord);
  }

  protected override get hasMore() {
    return this.words(true).length > this.words(false).length;
  }
}

/** A node and all below it, in reading order. */
const branch = (node: Derivative): Derivative[] => [node, ...(node.child ?? []).flatMap(branch)];

function derivedWord({ word, character, meanCn, level, ...parts }: Derivative): GameNode {
  const indent = INDENT * (level - 1);
  const width = SPOKEN_WIDTH - indent;
  const runs = markedRuns(word, true);
  const { prefixList = [], rootList = [], suffixList = [] } = parts;
  const line = new SpokenRow(
    [wordVoice(runs.map(({ str }) => str).join(''), GameData.useUS)],
    styledRow([...runs, { str: ` ${character}${meanCn}`, color: MAIN }], width),
    ...[...prefixList, ...rootList, ...suffixList].map((text) => textRow(text, QUIET, width)),
  );
  return assign(line, { x: indent });
}
