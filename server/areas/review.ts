import { findWord, listedWord, wordChunks } from '../../content/words/records';
import { today } from '../player/limits';
import { advance } from '../player/week';
import { DAY_MS, dayOf } from '../rules/day';
import { afterReview, keepPauses, type Reviewed } from '../rules/review';
import { Goal } from '../rules/week';
import type { Handlers } from '../socket/handlers';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';

const RIGHT = 1;
const ADVENTURE = 0;

function planned({ player, now }: Session) {
  keepPauses(Object.values(player.review), now());
  return Object.entries(player.review);
}

/** Words that are due by a day, the oldest first. */
const dueBy = (session: Session, day: string) =>
  planned(session)
    .filter(([, { due }]) => due <= day)
    .sort(([, a], [, b]) => (a.due < b.due ? -1 : 1));

const tell = (entries: [string, Reviewed][]) =>
  entries.flatMap(([word, { due }]) => {
    const known = findWord(word);
    return known ? [{ ...listedWord(known), NextTime: due }] : [];
  });

/** The review plan: words come back after growing pauses. */
export const review: Handlers = {
  'Memo.Nums'(session) {
    const counts = new Map<string, { NextTime: string; Source: number; Num: number }>();
    for (const [, { due, island }] of planned(session)) {
      const key = `${due} ${island}`;
      const count = counts.get(key) ?? { NextTime: due, Source: island, Num: 0 };
      counts.set(key, { ...count, Num: count.Num + 1 });
    }
    return { Data: [...counts.values()], CurrentDay: dayOf(session.now()) };
  },

  'Memo.Words': (session, { ReportDate, Source }) => ({
    Data: tell(
      planned(session).filter(([, { due, island }]) => due === ReportDate && String(island) === Source),
    ),
  }),

  'Memo.GetMemoPlanCompress'(session, { SourceType, Tomorrow }) {
    const day = dayOf(session.now() + (Tomorrow ? DAY_MS : 0));
    return { Data: SourceType === ADVENTURE ? tell(dueBy(session, day)) : [] };
  },

  'Memo.TodayProgress': (session) => ({
    Data: {
      ClassificationStudy: 0,
      ClassificationNeed: 0,
      GameStudy: today(session).reviewed,
      GameNeed: dueBy(session, dayOf(session.now())).length,
    },
  }),

  'Memo.GetLastBigIdOrBookName': ({ player }, { type }) => ({
    Data: type === ADVENTURE ? { BigId: player.island } : {},
  }),

  'Memo.WordGroupCompress': (_session, { Words }) => ({
    Data: [...new Set(Words)].flatMap((word) => findWord(word) ?? []).map(wordChunks),
  }),

  'Memo.Submit'(session, { Word, Flag }) {
    const { review } = session.player;
    const now = session.now();
    if (!Object.hasOwn(review, Word)) throw new Refusal('这个单词不在复习规划中');
    const wasDue = review[Word].due <= dayOf(now);
    const next = afterReview(review[Word], Flag === RIGHT, now);
    if (next) review[Word] = next;
    else delete review[Word];
    if (!wasDue) return {};
    today(session).reviewed++;
    if (!dueBy(session, dayOf(now)).length) advance(session, Goal.Review);
    return {};
  },
};
