import { GameDataController } from '../../../core/controller/GameDataController';
import type { StudyWord } from '../../../core/rules/wordPlay/wordSet';
import { assign } from '../../../engine/assign';
import type { GameNode } from '../../../engine/node';
import type { RichText } from '../../../engine/text/richText';
import { tween } from '../../../engine/time/tween';
import { exampleText } from '../parts/exampleText';

/** Long sentences are written smaller. */
const HEIGHT = 92;

/** A sentence with the word, which helps after a wrong answer. */
export class ExampleBubble {
  private word?: StudyWord;

  constructor(
    private readonly bubble: GameNode,
    private readonly text: RichText,
  ) {}

  /** The sentence comes from the server, in time or never. */
  prepare(word: StudyWord) {
    const { bubble, text } = this;
    this.word = word;
    bubble.visible = false;
    text.runs = [];
    GameDataController.getSentenceByWord(word.word, word.meaning, (sentence) => {
      if (bubble.destroyed || this.word !== word || !sentence?.Sentence) return;
      text.runs = exampleText(sentence, word.word, word.meaning);
      text.scale = Math.min(1, HEIGHT / text.textHeight);
      text.x = (-text.width / 2) * text.scaleX;
      text.y = (-text.textHeight / 2) * text.scaleY;
    });
  }

  /** Takes the place of an answer that isn't needed any more. */
  show(answer?: GameNode) {
    const { bubble, text } = this;
    if (!answer || !text.runs.length || !bubble.parent) return;
    answer.alpha = 0;
    const { y } = answer.pointIn(bubble.parent, 0, answer.height / 2);
    assign(bubble, { y, visible: true, scale: 0.7 });
    tween(bubble, { scaleX: 1, scaleY: 1 }, 220, { ease: 'backOut' });
  }
}
