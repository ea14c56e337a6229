/*
 * Fills a dialog from a single `Requirement`: icon, amount, coloured progress text and a hint on
 * where to get more. The texts and the way there are looked up in `sources` by the requirement's
 * name, and the button follows that way and then closes the dialog.
 */
import { fitDialog } from '../../app/fit';
import { tapHere } from '../../figures/tapHere';
import { CustomRichLabel } from '../../kit/CustomRichLabel';
import { FONT } from '../../kit/style';
import { hasFood } from './food';
import { PetLvupDesDialogUI } from './PetLvupDesDialogUI';
import { isMet, type Requirement } from './requirements';
import { sources } from './sources';

const TEXT = '#4e2b11';

/** Tells what is missing for the next form of the pet, and leads to where it can be earned. */
export class PetLvupDesDialog extends PetLvupDesDialogUI {
  constructor(readonly data: Requirement) {
    super();
    this.name = 'PetLvupDesDialog';
    fitDialog(this);
    this.closeBtn.on('click', this.close, this);
    this.getBtn.on('click', this.go, this);
    const { skin, name, num, needNum } = data;
    const [color, state] = isMet(data) ? ['#509863', '(已达要求)'] : ['#d25d5a', '(不达要求)'];
    this.propIcon.skin = skin;
    this.numTxt.text = `${num}`;
    this.sourceTxt.text = sources[name].text;
    if (name === '亲密度' && hasFood()) tapHere(this.getBtn);
    // Amount and state share one colour: 3 of 5 reads `3/5(不达要求)` with the 3 and the state in red.
    const runs = [
      { str: `${name}:`, color: TEXT },
      { str: `${num}`, color },
      { str: `/${needNum}`, color: TEXT },
      { str: state, color },
    ].map((run) => ({ ...run, bold: true }));
    this.propBox.addChild(new CustomRichLabel(runs, FONT.text, 52, 0, 0.5));
  }

  private go() {
    sources[this.data.name].go();
    this.close();
  }
}
