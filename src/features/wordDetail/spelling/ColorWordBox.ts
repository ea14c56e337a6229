import type { GameNode } from '../../../engine/node';
import { lightUp } from '../../../kit/runTime/lightUp';
import { SoundUtil } from '../../../sound/SoundUtil';
import { ColorWordView } from './ColorWordView';
import type { SpellingPart, WordRun } from './spelling';
import { ColorWordBoxUI, SplitLineUI } from './tiles';
import { findSlowVoice, splitVoice } from './voices';

/** Letters wait half faded until they are said. */
const WAITING = 0.4;

interface Part {
  word: string;
  /** Without parts the word stands whole. */
  part?: SpellingPart;
  isLast?: boolean;
}

/** A part of the word: one tile, or one for each of its sounds. It says itself when it is tapped. */
export class ColorWordBox extends ColorWordBoxUI {
  readonly colorViews: ColorWordView[];
  /** The tiles that light up when all of the part is said. */
  readonly tiles: readonly GameNode[];

  constructor(
    runs: readonly WordRun[],
    private readonly of: Part,
    private readonly tapped: () => void,
  ) {
    super();
    const { word, part, isLast = true } = of;
    this.colorViews = runs.map((run) =>
      this.hBox.addChild(new ColorWordView(run, part ? undefined : { word, tapped })),
    );
    this.tiles = runs.length > 1 ? this.colorViews : [this];
    for (const tile of this.tiles) tile.alpha = WAITING;
    if (!isLast) this.hBox.addChild(new SplitLineUI());
    if (part) this.on('click', this.say, this, part);
  }

  private say(part: SpellingPart) {
    const { word } = this.of;
    lightUp(this);
    this.tapped();
    if (part.word === word) findSlowVoice(word, (voice) => SoundUtil.playSound(voice));
    else SoundUtil.playSound(splitVoice(word, part));
  }
}
