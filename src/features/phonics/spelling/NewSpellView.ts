import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { SoundUtil } from '../../../sound/SoundUtil';
import { NewSpellViewUI } from './NewSpellViewUI';

/** Where the phonetic symbols and the spelling course begin. */
export class NewSpellView extends NewSpellViewUI {
  constructor() {
    super();
    this.name = 'NewSpellView';
    SoundUtil.stopMusic();
    keepFit(this);
    const openOne = oneOver(this);
    this.baseBtn.on('click', () => openOne(() => openScreen('SymbolsCourseView')), this);
    this.spellBtn.on('click', () => openOne(() => openScreen('SpellStudyView')), this);
    this.closeBtn.on('click', this.close, this);
  }

  override close() {
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
