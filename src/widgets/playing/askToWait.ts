import { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';

/** What the player waits for is still on its way. Whoever hears of it closes the question. */
export function askToWait(wait: () => void, screen: { close(): void }) {
  const text = '网络有点慢，成绩还在路上。再等一会儿吗？';
  const question = new ConfirmDialog(text, wait, null, () => screen.close(), '不等了', '再等等');
  question.popup();
  return question;
}
