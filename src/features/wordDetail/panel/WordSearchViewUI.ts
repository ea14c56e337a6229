import { node } from '../../../engine/layout/description';
import { layout } from '../../../engine/layout/layout';
import { backdrop, box, SCREEN } from '../../../kit/panels';
import { wayBack } from '../../../kit/topBar';
import { LEFT, wordCard } from './cardParts';

/** One word at a glance. */
export class WordSearchViewUI extends layout(
  box(
    SCREEN,
    backdrop('img/myword/Background.png'),
    box(
      { var: 'learnBox', y: 30 },
      ...wordCard(480),
      node('HBox', { var: 'wordBox', x: LEFT, y: 130 }),
      node('HBox', { var: 'symbolBox', x: LEFT + 78, y: 240 }),
    ),
    box({ var: 'topsp' }, wayBack('单词详情')),
  ),
) {}
