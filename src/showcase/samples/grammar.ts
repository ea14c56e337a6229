/*
 * Shows the grammar training: the chapters, a set of questions, its results and the book of
 * errors. Chapters and questions come from `grammarTrainService`, and `practice` chains them,
 * asking for a section first and then for the questions of its first chapter. Results are built
 * with fixed numbers, so they need no played set. The error samples use the service's list as it
 * is, with counts of their own, or not at all.
 */
import type { ConfirmDialog } from '../../app/dialogs/ConfirmDialog';
import { screens } from '../../engine/stack';
import { GrammarErrorBookView } from '../../features/grammar/errors/GrammarErrorBookView';
import { GrammarErrorDetailView } from '../../features/grammar/errors/GrammarErrorDetailView';
import { GrammarResultUpDialog } from '../../features/grammar/questions/GrammarResultUpDialog';
import { GrammarTitleView } from '../../features/grammar/questions/GrammarTitleView';
import { GrammarTrainInnerView } from '../../features/grammar/sections/GrammarTrainInnerView';
import { PbServiceManager } from '../../service/PbServiceManager';
import type { Sample } from './index';

const { grammarTrainService } = PbServiceManager;

/**
 * No answer gives an empty list, which the section view can take but `practice` cannot.
 */
async function section(PId: number) {
  const answer = await grammarTrainService.getCurriculumScores(grammarTrainService, { PId });
  return answer?.Data ?? [];
}

async function practice() {
  // Takes the first chapter, so section 1000 must hold at least one.
  const [{ Id, Name, PId }] = await section(1000);
  const answer = await grammarTrainService.getCompSubs(grammarTrainService, { CId: Id });
  const set = new GrammarTitleView(answer?.Data ?? [], { id: Id, name: Name, section: PId });
  set.show();
  // Handed back so that `grammarOpen` can go on with the same set.
  return set;
}

export const samples: Record<string, Sample> = {
  grammarSection: async () => new GrammarTrainInnerView(await section(1000)).show(),
  async grammarPractice() {
    await practice();
  },
  grammarPassed: () =>
    new GrammarResultUpDialog({ Accuracy: 90, Coin: 500, Diamond: 20, Pass: 1, Difficulty: 100 }).popup(),
  grammarCrown: () =>
    new GrammarResultUpDialog({ Accuracy: 93, Coin: 800, Diamond: 0, Pass: 1, Difficulty: 0 }).popup(),
  /** The player has begun, wants to hand in, and then doesn't. */
  async grammarOpen() {
    const set = await practice();
    set.submitBtn.emit('click');
    // Looked up right after the click, so the confirmation has to be on the stack by then; if it
    // isn't, nothing more is clicked.
    screens.find<ConfirmDialog>('ConfirmDialog')?.okBtn.emit('click');
  },
  // The second argument marks the difference to the results above, along with a `Pass` of 0.
  grammarMended: () =>
    new GrammarResultUpDialog({ Accuracy: 66, Coin: 20, Diamond: 0, Pass: 0, Difficulty: 0 }, true).popup(),
  async grammarErrors() {
    const answer = await grammarTrainService.getCurriculumRecordErrs(grammarTrainService);
    // Spreads the counts over the chapters: 0, 5, 10, 1, 6, 11 and so on, never above 13. The
    // first chapter thus shows the case without errors.
    const errors = (answer?.Data ?? []).map((chapter, i) => ({ ...chapter, ErrorNum: (i * 5) % 14 }));
    new GrammarErrorBookView(errors).show();
  },
  async grammarErrorsNone() {
    const answer = await grammarTrainService.getCurriculumRecordErrs(grammarTrainService);
    new GrammarErrorBookView(answer?.Data ?? []).show();
  },
  grammarErrorsMended: () => {
    const chapter = { Id: 1, PId: 1000, Name: '名词' };
    // No questions are left in `Data`, but the chapter still lists one part.
    new GrammarErrorDetailView(chapter, {
      Data: [],
      CurriumList: [{ Id: 2, PId: 1, Name: '可数名词' }],
    }).show();
  },
};
