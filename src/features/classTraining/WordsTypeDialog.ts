/*
 * Leads from one dialog to three kinds of word training, each button opening another screen by its
 * name. None of these handlers closes the dialog; that is left to closeBtn. The background is
 * fitted apart from the content, since it has to cover the whole screen.
 */
import { keepCovered, keepFit } from '../../app/fit';
import { openScreen } from '../../app/openScreen';
import { showHelp } from '../../app/showHelp';
import { WordsTypeDialogUI } from './WordsTypeDialogUI';

/** Where words are trained apart from the islands: by voice, by textbook, by class. */
export class WordsTypeDialog extends WordsTypeDialogUI {
  constructor() {
    super();
    this.name = 'WordsTypeDialog';
    this.popupEffect = null;
    this.listenWordsBtn.on('click', () => openScreen('PronounceTestView'), this);
    this.textbookBtn.on('click', () => openScreen('TextWordView'), this);
    this.classifyBtn.on('click', () => openScreen('ClassifyWordView'), this);
    this.explainBtn.on('click', () => showHelp('分类单词'), this);
    this.closeBtn.on('click', this.close, this);
    keepFit(this);
    keepCovered(this.bg);
  }
}
