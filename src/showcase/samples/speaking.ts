import { viewLayout } from '../../engine/layout/layout';
import { box } from '../../kit/panels';
import { MicrophoneDialog } from '../../widgets/speaking/MicrophoneDialog';
import { scorePanel, showScore } from '../../widgets/speaking/scorePanel';
import { SamplePage } from '../SamplePage';

class Panel extends viewLayout(box({}, scorePanel({ x: 0, y: 0 }))) {}

/** Read well, read badly, not read yet. */
function scores() {
  const page = new SamplePage();
  const add = (x: number, y: number) => page.put(new Panel(), x, y);
  showScore(add(230, 60), 'well', 96.4, { Accuracy: 97, Fluency: 0.92, Stress: 1, Completion: 1 });
  showScore(add(870, 60), 'again', 43, { Accuracy: 38, Fluency: 0.6, Stress: 0.4, Completion: 0.75 });
  showScore(add(550, 380), 'unread');
}

export const samples = {
  scores,
  MicrophoneDialog: () => new MicrophoneDialog().popup(),
};
