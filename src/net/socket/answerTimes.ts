import { wallClock } from '../../engine/time/clock';
import type { SocketResponse } from '../answers';
import { DebugManager } from '../DebugManager';

const SLOW = 5_000;
const UNANSWERED_AFTER = 30_000;
const SWEEP_EVERY = 60_000;

/** Nobody waits for these answers, or they take long by nature. */
const UNTIMED = [
  /Monite\./,
  /^(Memo\.ExportMemoTable|Classification\.ExportWordTable|WordGame\.ExportWordTable|Client\.HeartBeat)$/,
];

/** Reports answers that come late, or not at all. */
export class AnswerTimes {
  /** The times by path; a later request of the same path counts from its own time. */
  private readonly sentAt = new Map<string, number>();

  constructor() {
    wallClock.every(SWEEP_EVERY, this.reportUnanswered, this);
  }

  sent(path: string) {
    if (!UNTIMED.some((untimed) => untimed.test(path))) this.sentAt.set(path, wallClock.now());
  }

  answered({ Path, RequestTime, RespTime }: SocketResponse) {
    const duration = wallClock.now() - (this.sentAt.get(Path) ?? wallClock.now());
    this.sentAt.delete(Path);
    if (duration <= SLOW) return;
    const details = { interface: Path, duration, RequestTime, RespTime };
    DebugManager.reportError(`接口响应过慢: ${Path}, 耗时: ${duration}ms`, '慢请求统计', details);
  }

  private reportUnanswered() {
    const now = wallClock.now();
    const old = [...this.sentAt].filter(([, sentAt]) => now - sentAt > UNANSWERED_AFTER);
    if (!old.length) return;
    for (const [path] of old) this.sentAt.delete(path);
    const requests = old.map(([path, sentAt]) => ({ interface: path, duration: now - sentAt }));
    DebugManager.reportError(`发现 ${old.length} 个请求超时未响应`, '请求超时统计', { requests });
  }
}
