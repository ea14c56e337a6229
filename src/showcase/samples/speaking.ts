/*
 * Lays three score panels on one page for comparison, and opens the microphone dialog for several
 * kinds of failure. The panels differ only in the result passed to showScore.
 */
import { viewLayout } from '../../engine/layout/layout';
import { box } from '../../kit/panels';
import { MicrophoneDialog } from '../../widgets/speaking/MicrophoneDialog';
import { scorePanel, showScore } from '../../widgets/speaking/scorePanel';
import { SamplePage } from '../SamplePage';

class Panel extends viewLayout(box({}, scorePanel({ x: 0, y: 0 }))) {}

/** Read well, read badly, not read yet. */
function scores() {
  const page = new SamplePage();
  // Returns the panel that was put on the page, so that showScore can fill it at once.
  const add = (x: number, y: number) => page.put(new Panel(), x, y);
  // Accuracy counts up to 100 here, while the other three are shares of 1.
  const well = { Accuracy: 97, Fluency: 0.92, Stress: 1, Completion: 1 };
  const badly = { Accuracy: 38, Fluency: 0.6, Stress: 0.4, Completion: 0.75 };
  showScore(add(230, 60), { Score: 96.4, Result: 1, Phone: { PhoneScore: well } });
  showScore(add(870, 60), { Score: 43, Result: 0, Phone: { PhoneScore: badly } });
  // Without a result the panel stays in its unread state.
  showScore(add(550, 380));
}

/** As browsers name what went wrong. */
const explain = (name: string) => new MicrophoneDialog(Object.assign(new Error(), { name })).popup();

export const samples = {
  scores,
  // The error made for the dialog has an empty message; its name alone tells the cases apart.
  MicrophoneDialog: () => explain('NotAllowedError'),
  microphoneUnsafe: () => explain('UnsafePage'),
  microphoneMissing: () => explain('NotFoundError'),
};
