import type { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { Tool } from '../../app/Tool';
import type { SetOutcome, SetResult } from '../../service/SetOutcome';
import { askToWait } from '../../widgets/playing/askToWait';
import { NOT_SAVED, SETTLING } from '../../widgets/playing/settling';

/** The last answers may still be on their way. Then the player says how long to wait for what they earn. */
export function awaitOutcome(
  screen: { close(): void },
  outcome: SetOutcome,
  show: (result: SetResult) => void,
) {
  let question: ConfirmDialog | undefined;
  const known = (result: SetResult) => {
    question?.close();
    show(result);
  };
  const late = () => {
    question = askToWait(wait, screen);
  };
  const lost = () => {
    question?.close();
    Tool.alert(NOT_SAVED, () => screen.close());
  };
  const wait = () => outcome.whenKnown({ known, late, lost });
  if (!outcome.isKnown) Tool.tip(SETTLING);
  wait();
}
