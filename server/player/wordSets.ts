import { islandWords, levelType, levelUnits } from '../../content/words/levels';
import type { Word } from '../../content/words/Word';
import { isMistakeLevel } from '../../src/core/rules/islandProgress';
import { LevelType } from '../../src/core/rules/levelType';
import { WordMode } from '../../src/core/rules/wordMode';
import { shuffle } from '../../src/engine/random';
import { isFinished, type Run } from '../rules/run';
import { Refusal } from '../socket/Refusal';
import type { Session } from '../socket/Session';
import type { Player } from './Player';

/** What is played; unit 0 is the whole level. */
export type Place = Pick<Run, 'island' | 'level' | 'unit' | 'mode' | 'isMerged'>;

const isFinalReview = ({ island, level }: Pick<Place, 'island' | 'level'>) =>
  levelType(island, level) === LevelType.FinalReview;

/** The long set of a final review is composed in several goes. All others start over when they are left. */
const canWait = (place: Place) => place.unit > 0 && place.mode === WordMode.Compose && isFinalReview(place);

/** The words of a new try: a final review draws as many words as are listed from its whole island. */
export function drawWords(player: Player, place: Place, listed: Word[]) {
  if (isFinalReview(place)) return shuffle(islandWords(place.island)).slice(0, listed.length);
  return isMistakeLevel(place.island, place.level)
    ? [...new Set([...missedBefore(player, place), ...listed])]
    : listed;
}

const MOST_MISSED = 4;

/** Words of the levels since the last one of this kind that the player still gets wrong. */
function missedBefore({ mistakes }: Player, { island, level }: Place) {
  const count = (level - 1) % 6;
  const before = Array.from({ length: count }, (_, i) => levelUnits(island, level - count + i).flat());
  return before
    .flat()
    .filter(({ word }) => Object.hasOwn(mistakes, word))
    .slice(0, MOST_MISSED);
}

/** From here on answers count for this set. The answers themselves don't say where they belong. */
export function beginRun({ player, now }: Session, set: Place & Pick<Run, 'words'>): Run {
  if (!(set.mode in WordMode)) throw new Refusal('没有这个模式');
  setAside(player);
  player.run = { ...set, answers: [], startedAt: now() };
  return player.run;
}

/** A half-composed final review waits for its player while something else is played. */
function setAside({ run, waiting }: Player) {
  if (run?.answers.length && !isFinished(run) && canWait(run)) waiting[run.island] = run;
}

/** Lessons change: a set is over when its place asks other words by now. */
function isStillAsked({ island, level, unit }: Place, { words }: Run) {
  const units = levelUnits(island, level);
  const asked = isFinalReview({ island, level })
    ? islandWords(island)
    : unit
      ? (units[unit - 1] ?? [])
      : units.flat();
  const all = new Set(asked.map(({ word }) => word));
  return words.every((word) => all.has(word));
}

/** The set that was begun last, or a final review that waits, when it is of this place. Answers count for it again. */
export function leftOpen({ player }: Session, place: Place): Run | undefined {
  const { run, waiting } = player;
  const isThis = (['island', 'level', 'unit', 'mode'] as const).every((part) => run?.[part] === place[part]);
  const open = isThis ? run : canWait(place) ? waiting[place.island] : undefined;
  if (!open || !isStillAsked(place, open)) return;
  if (open === run) return open;
  setAside(player);
  delete waiting[place.island];
  player.run = open;
  return open;
}

/** A half-composed final review; every other set starts over. */
export function halfDone(session: Session, place: Place) {
  const open = canWait(place) ? leftOpen(session, place) : undefined;
  return open?.answers.length ? open : undefined;
}
