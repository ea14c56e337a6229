/*
 * Lays out three picture buttons side by side, 400 apart, under a bar with the way back and the
 * help.
 */
import { layout } from '../../engine/layout/layout';
import { button } from '../../kit/buttons';
import { backdrop, box, SCREEN } from '../../kit/panels';
import { helpCorner, wayBack } from '../../kit/topBar';

/**
 * The const type parameter keeps the literal name, so that the class gets a typed member for each
 * button.
 */
const entry = <const V extends string>(name: V, skin: string, x: number) =>
  button(`img/wordsTypeDialog/${skin}.png`, { var: name, x, y: 346 });

export class WordsTypeDialogUI extends layout({
  ...box(
    SCREEN,
    backdrop('img/studyEntry/studybg.jpg'),
    entry('listenWordsBtn', 'dubbing', 250),
    entry('textbookBtn', 'textbooks', 650),
    entry('classifyBtn', 'classes', 1050),
    box({ var: 'topSp' }, wayBack('分类训练', 'titleTxt'), helpCorner('explainBtn')),
  ),
  type: 'Dialog',
}) {}
