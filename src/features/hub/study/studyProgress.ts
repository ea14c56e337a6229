import { BAR } from './panels';

/** Never quite empty, so that the bar can be seen. */
const LEAST = 0.005;

interface Learnt {
  Study: number;
  Total: number;
}

/** How long the bar is. */
export const fillOf = (learnt?: Learnt | null) =>
  learnt ? BAR * (Math.min(learnt.Study / learnt.Total, 1) || LEAST) : 1;

export const learntText = (learnt?: Learnt | null) => `已学：${learnt?.Study ?? 0}/${learnt?.Total ?? 0}`;

/** "99", and from 100 on in hundreds: "99+", "199+". */
export const formatNumber = (count: number) =>
  count <= 99 ? String(count) : `${Math.floor(count / 100) * 100 - 1}+`;

/** The words that were reviewed today, of all that are due. */
export const reviewText = (done: number, due: number) => `${done}/${formatNumber(done + due)}`;

/** A player who had nothing to review has finished nothing. */
export const isReviewed = (done: number, due: number) => done > 0 && due <= 0;
