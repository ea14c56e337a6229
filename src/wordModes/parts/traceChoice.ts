import { WordMode } from '../../core/rules/wordMode';
import { DebugManager } from '../../net/DebugManager';
import type { Choice } from './unitResult';

/** Word modes as the action trail calls them, by their screens: the quiz is no mode of its own. */
const PLAYED: Record<string, { name: string; mode: WordMode; ended?: string }> = {
  ListenAndPick: { name: '词意模式', mode: WordMode.Meaning, ended: '关闭词意模式结果弹窗' },
  CopyModeView: { name: '抄写模式', mode: WordMode.Copy, ended: '抄写模式练习结束' },
  NewComposeWordView: { name: '组合模式', mode: WordMode.Compose, ended: '组合模式结束' },
  SpellWordView: { name: '全拼模式', mode: WordMode.Dictation },
  ReviewWordView: { name: '测验模式', mode: WordMode.Compose },
};
const NEXT: Partial<Record<WordMode, string>> = {
  [WordMode.Copy]: '抄写模式',
  [WordMode.Compose]: '组合模式',
  [WordMode.Dictation]: '听写模式',
  [WordMode.Reading]: '朗读模式',
};

/** Notes that the player has left a result, and for what. */
export function traceChoice(screen: string, choice: Choice) {
  const played = PLAYED[screen];
  if (!played) return;
  const { name, mode, ended } = played;
  if (ended) DebugManager.addAction(ended);
  if (choice === 'again' || choice === mode) DebugManager.addAction(`${name}再次挑战`);
  else if (choice !== undefined) DebugManager.addAction(`${name}跳转到${NEXT[choice]}`);
}
