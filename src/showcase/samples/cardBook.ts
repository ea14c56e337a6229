import { ComposeModeView } from '../../cardWar/quiz/ComposeModeView';
import { SamplePage } from '../SamplePage';

export const samples = {
  chunkQuiz() {
    const page = new SamplePage();
    const quiz = page.addChild(
      new ComposeModeView(() => quiz.setWords({ En: 'as soon as', Cn: '一……就……' })),
    );
    quiz.setWords({ En: 'banana', Cn: '香蕉' });
  },
};
