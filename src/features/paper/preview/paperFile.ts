/*
 * Orders a printable file from the server and then waits for it. `orderFile` picks one of three
 * requests by the shape of the target, and the job it leads to is handed to `awaitFile`, which
 * looks for its `Id` in the history. The wait ends when that record has a status or the predicted
 * time is over. Timers and requests are all given the `owner`.
 */
import type { Owner } from '../../../engine/owner';
import { wallClock } from '../../../engine/time/clock';
import type { ExportJob } from '../../../net/protocol/bookRecords';
import { PbServiceManager } from '../../../service/PbServiceManager';
import type { Shown } from '../../../text/paper/cardKinds';
import type { ExportTarget } from '../../../widgets/exportWords';
import type { ListedWord } from '../../../widgets/levelPanel/unit';

const A_SECOND = 1000;

type Sheet = Shown & { CardType: 1 | 2 | 3 | 4; UseUS: 0 | 1 };

/** Lets the server put the whole list on paper. */
export function orderFile(owner: Owner, target: ExportTarget, words: readonly ListedWord[], sheet: Sheet) {
  const { mywordService } = PbServiceManager;
  if ('TypeName' in target) {
    // Stands after the spread below, so for a total it blanks the target's own `Unit`.
    const Unit = target.isTotal ? '' : target.Unit;
    return mywordService.ExportWordTable(owner, { ...target, Unit, ...sheet });
  }
  if ('CardName' in target) {
    const Word = words.map(({ Word }) => Word);
    return mywordService.ExportMemoWordTable(owner, { ...target, Word, ...sheet });
  }
  return mywordService.ExportWordGameWordTable(owner, { ...target, ...sheet });
}

/**
 * Looks every second whether the file is there, as long as the server thought that it takes. `tell` hears the seconds
 * that are left.
 */
export async function awaitFile(
  owner: Owner,
  { Id, PredictTime }: ExportJob,
  tell: (seconds: number) => void,
) {
  // A missing or zero `PredictTime` counts as one second; 5 puts the end 5000 ms from now.
  const end = wallClock.now() + A_SECOND * Math.max(PredictTime || 0, 1);
  const left = () => Math.max(0, Math.ceil((end - wallClock.now()) / A_SECOND));
  tell(left());
  const stop = wallClock.every(A_SECOND, () => tell(left()), owner);
  for (;;) {
    await new Promise<void>((passed) => wallClock.after(A_SECOND, passed, owner));
    // Read before the request, so time that runs out while the answer is under way still allows
    // one more look. The last look returns whatever it finds, even `undefined`.
    const isLast = !left();
    const answer = await PbServiceManager.mywordService.WordCardHistory(owner);
    const file = answer?.Data?.find((each) => each.Id === Id);
    if (!file?.Status && !isLast) continue;
    stop();
    return file;
  }
}
