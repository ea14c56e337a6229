import { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { Tool } from '../../app/Tool';
import type { SetOutcome, SetResult } from '../../service/SetOutcome';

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
    const text = '网络有点慢，成绩还在路上。再等一会儿吗？';
    question = new ConfirmDialog(text, wait, null, () => screen.close(), '不等了', '再等等');
    question.popup();
  };
  const lost = () => {
    question?.close();
    Tool.alert('这一次的成绩没有保存下来，请再练习一次。', () => screen.close());
  };
  const wait = () => outcome.whenKnown({ known, late, lost });
  if (!outcome.isKnown) Tool.tip('正在结算，请稍候…');
  wait();
}
