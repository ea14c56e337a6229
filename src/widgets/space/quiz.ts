import { choicesFor, meaningsOf } from '../../core/rules/choices';
import type { DataOf } from '../../net/protocol';

export type QuizWord = DataOf<'MySpace.GetStealWords'>[number];

const OPTIONS = 3;

/** The words of a diamond bubble: each is asked until it was answered right. */
export class Quiz {
  readonly rightWords: string[] = [];
  /** How often each word was missed. */
  private readonly misses = new Map<string, number>();
  private readonly queue: QuizWord[];

  constructor(private readonly words: readonly QuizWord[]) {
    this.queue = [...words];
  }

  get asked(): QuizWord | undefined {
    return this.queue[0];
  }

  get errorWords() {
    return [...this.misses.keys()];
  }

  /** How often the asked word was missed so far. */
  get timesMissed() {
    return this.misses.get(this.asked?.Word ?? '') ?? 0;
  }

  /** Words answered right so far, counted with the one that is asked. */
  get progress(): [now: number, of: number] {
    return [this.words.length - this.queue.length + 1, this.words.length];
  }

  /** The asked word among others; fewer than three when there are no more different ones. */
  options(shuffled: <T>(list: T[]) => T[]): QuizWord[] {
    const { asked, words } = this;
    return asked ? shuffled(choicesFor([asked], shuffled([...words]), OPTIONS, meaningsOf)) : [];
  }

  /** A wrong word comes again at the end. */
  answer(isWrong: boolean) {
    const { misses, rightWords, timesMissed } = this;
    const word = this.queue.shift();
    if (!word) return;
    if (isWrong) {
      this.queue.push(word);
      misses.set(word.Word, timesMissed + 1);
    } else if (!timesMissed && !rightWords.includes(word.Word)) rightWords.push(word.Word);
  }
}
