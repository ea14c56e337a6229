import { buildNode } from '../../../engine/layout/build';
import type { VBox } from '../../../engine/list/boxes';
import { title } from '../../../kit/text';
import type { GrammarQuestion } from '../../../net/protocol/grammar';
import { ChoiceCard } from './ChoiceCard';
import type { QuestionCard } from './QuestionCard';
import { WrittenCard } from './WrittenCard';

/** Choices first, then written answers; questions with the same heading stand together. */
function inOrder(questions: readonly GrammarQuestion[]) {
  const sorted = [...questions].sort((a, b) => a.Type - b.Type);
  const headings = [...new Set(sorted.map(({ Title }) => Title))];
  return headings.flatMap((heading) => sorted.filter(({ Title }) => Title === heading));
}

/** The questions of a set, one below the other, as they are answered and handed in. */
export class QuestionSheet {
  private cards: QuestionCard[] = [];

  constructor(
    private readonly page: VBox,
    private readonly width: number,
    private readonly answered = () => {},
  ) {}

  show(questions: readonly GrammarQuestion[]) {
    this.page.destroyChildren();
    this.cards = inOrder(questions).map((question, i, all) => {
      if (question.Title !== all[i - 1]?.Title)
        this.page.addChild(
          buildNode(
            title({ text: question.Title, size: 28, anchorX: 0, anchorY: 0, edge: '#175bb0' }),
            'sheet',
          ),
        );
      const Card = question.Type === 1 ? ChoiceCard : WrittenCard;
      const card = this.page.addChild(new Card(question, i + 1, this.width));
      card.onFirstAnswer = this.answered;
      return card;
    });
  }

  /** Ends the answering: the cards show what was wrong. Gives what the server asks for. */
  handIn() {
    const answers = {
      SubIds: this.cards.map(({ question }) => question.Id),
      Answers: this.cards.map(({ answer }) => answer),
    };
    for (const card of this.cards) card.handIn();
    return answers;
  }

  /** The questions that nobody has answered. */
  get open() {
    return this.cards.filter(({ answer }) => !answer);
  }

  get difficulty() {
    return this.cards[0]?.question.Difficulty ?? 0;
  }
}
