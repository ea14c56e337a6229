import { Tool } from '../../../app/Tool';
import { buildNode } from '../../../engine/layout/build';
import type { MembersOf } from '../../../engine/layout/description';
import { title } from '../../../kit/text';
import type { GrammarQuestion } from '../../../net/protocol/grammar';
import { ChoiceCard } from './ChoiceCard';
import type { QuestionCard } from './QuestionCard';
import type { questionPanel } from './questionPanel';
import { WrittenCard } from './WrittenCard';

/** So much of the question before is seen, too. */
const ABOVE = 60;

/** Choices first, then written answers; questions with the same heading stand together. */
function inOrder(questions: readonly GrammarQuestion[]) {
  const sorted = [...questions].sort((a, b) => a.Type - b.Type);
  const headings = [...new Set(sorted.map(({ Title }) => Title))];
  return headings.flatMap((heading) => sorted.filter(({ Title }) => Title === heading));
}

/** The questions of a set, one below the other, as they are answered and handed in. */
export class QuestionSheet {
  private cards: QuestionCard[] = [];
  isHandedIn = false;

  constructor(
    private readonly ui: MembersOf<ReturnType<typeof questionPanel>>,
    private readonly width: number,
    private readonly answered = () => {},
  ) {}

  show(questions: readonly GrammarQuestion[]) {
    const { titleSp: page } = this.ui;
    this.isHandedIn = false;
    page.destroyChildren();
    this.cards = inOrder(questions).map((question, i, all) => {
      if (question.Title !== all[i - 1]?.Title)
        page.addChild(
          buildNode(
            title({ text: question.Title, size: 28, anchorX: 0, anchorY: 0, edge: '#175bb0' }),
            'sheet',
          ),
        );
      const Card = question.Type === 1 ? ChoiceCard : WrittenCard;
      const card = page.addChild(new Card(question, i + 1, this.width));
      card.onFirstAnswer = this.answered;
      return card;
    });
  }

  /** A player who has overlooked questions may go back to them first. */
  submit(handIn: () => void) {
    const { length } = this.open;
    if (!length) return handIn();
    Tool.confirmLoss(
      ['handIn', `还有${length}道题没有回答，确定要提交吗？`],
      ['提交', handIn],
      ['继续答题', () => this.callForRest()],
    );
  }

  private callForRest() {
    // Time may be over while the player thinks about the question.
    if (this.isHandedIn) return;
    const { open, ui } = this;
    for (const card of open) card.call();
    ui.titlePanel.scrollTo(0, open[0].y - ABOVE);
  }

  /** Ends the answering: the cards show what was wrong. Gives what the server asks for. */
  handIn() {
    this.isHandedIn = true;
    const answers = {
      SubIds: this.cards.map(({ question }) => question.Id),
      Answers: this.cards.map(({ answer }) => answer),
    };
    for (const card of this.cards) card.handIn();
    return answers;
  }

  /** The questions that nobody has answered. */
  private get open() {
    return this.cards.filter(({ answer }) => !answer);
  }

  get difficulty() {
    return this.cards[0]?.question.Difficulty ?? 0;
  }
}
