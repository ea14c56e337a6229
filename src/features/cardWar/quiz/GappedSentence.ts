import { GameDataController } from '../../../core/controller/GameDataController';
import { assign } from '../../../engine/assign';
import type { RichText } from '../../../engine/text/richText';
import { type SentencePart, sentenceParts } from '../../../text/sentenceParts';

const GAP = '_____';
const SPACE = '\u00a0';
const HIGHEST = 66;

/** An example with a gap for the word that is asked. It comes from the server, in time or never. */
export class GappedSentence {
  private word?: object;
  private parts: SentencePart[] = [];

  constructor(private readonly line: RichText) {}

  ask(word: { En: string; Cn: string }) {
    this.word = word;
    this.parts = [];
    this.line.visible = false;
    GameDataController.getSentenceByWord(word.En, word.Cn, (answer) => {
      if (this.line.destroyed || this.word !== word || !answer?.Sentence) return;
      const parts = sentenceParts(word.En, answer.Sentence);
      // A sentence without the word would help nobody.
      if (!parts.some(({ isWord }) => isWord)) return;
      this.parts = parts;
      this.write(() => GAP);
    });
  }

  /** A late answer changes nothing any more. */
  forget() {
    this.word = undefined;
  }

  /** Shows the word in its place. */
  reveal() {
    this.forget();
    if (this.parts.length) this.write((word) => word);
  }

  private write(fill: (word: string) => string) {
    const { line } = this;
    line.runs = this.parts.map(({ text, isWord }, i) =>
      isWord ? { text: `${i ? SPACE : ''}${fill(text.trim())}${SPACE}`, color: '#e30000' } : { text },
    );
    assign(line, { visible: true, scale: 1 });
    line.scale = Math.min(1, HIGHEST / line.textHeight);
  }
}
