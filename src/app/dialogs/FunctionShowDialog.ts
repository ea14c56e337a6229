/*
 * Shows a help text or a column of help pictures in a scrolling panel, and picks between the two
 * by what `helpPictures` finds in the string. A text is built paragraph by paragraph in the
 * largest letters that fit.
 */
import { assign } from '../../engine/assign';
import { Image } from '../../engine/image';
import { buildNode } from '../../engine/layout/build';
import { stage } from '../../engine/stage';
import { playersPet } from '../../figures/playersPet';
import { fitDialog } from '../fit';
import { FunctionShowDialogUI, helpParagraph } from './FunctionShowDialogUI';
import { followPanel } from './followPanel';
import { helpPictures, paragraphs } from './helpText';

/** Of the letters: the largest with which a text fits on the page, else it scrolls. */
const SIZES = [36, 30, 24];

/** Help behind a question mark: a text, or pictures one below the other. */
export class FunctionShowDialog extends FunctionShowDialogUI {
  constructor(help: string, title = '怎么玩') {
    super();
    this.name = 'FunctionShowDialog';
    this.closeEffect = null;
    fitDialog(this);
    this.titleTxt.text = title;
    this.petBox.addChild(playersPet(1.2));
    this.closeBtn.on('click', this.close, this);
    this.showHelp(help);
    followPanel(this);
  }

  private showHelp(help: string) {
    const pictures = helpPictures(help);
    this.textBox.visible = !pictures;
    this.imgBox.visible = !!pictures;
    for (const skin of pictures ?? []) this.imgBox.addChild(assign(new Image(), { skin }));
    if (pictures) return;
    this.showText(help);
    // Other fonts give other heights, so the size is chosen again when fonts arrive. Pictures have
    // returned before this.
    stage.on('fonts', this.showText, this, help);
  }

  private showText(help: string) {
    const { textBox, mainPanel } = this;
    for (const size of SIZES) {
      textBox.destroyChildren();
      for (const { number, runs } of paragraphs(help))
        textBox.addChild(buildNode(helpParagraph(size, number, runs)));
      // The height is known only once the paragraphs are built, so each size is tried in full. If
      // even 24 is too tall, it stays and the panel scrolls.
      if (textBox.height <= mainPanel.height) break;
    }
    // A text 300 high in the panel of 434 starts at 67; a taller one starts at 0, so that its
    // beginning can be reached.
    textBox.y = Math.max(0, (mainPanel.height - textBox.height) / 2);
    mainPanel.refresh();
  }
}
