/*
 * Offers two courses, opens the chosen one and points the way with a moving hand. Both buttons go
 * through `enter`, which opens screens with one shared `openOne`. Music stops on arrival, and
 * closing starts the home music again.
 */
import { keepFit } from '../../../app/fit';
import { oneOver } from '../../../app/oneOver';
import { openScreen } from '../../../app/openScreen';
import { MovingHand } from '../../../figures/MovingHand';
import { SoundUtil } from '../../../sound/SoundUtil';
import { NewSpellViewUI } from './NewSpellViewUI';

/** Where the phonetic symbols and the spelling course begin. */
export class NewSpellView extends NewSpellViewUI {
  private readonly openOne = oneOver(this);
  private readonly hand = new MovingHand();

  constructor() {
    super();
    this.name = 'NewSpellView';
    SoundUtil.stopMusic();
    keepFit(this);
    this.baseBtn.on('click', () => this.enter('SymbolsCourseView'), this);
    this.spellBtn.on('click', () => this.enter('SpellStudyView'), this);
    this.closeBtn.on('click', this.close, this);
    this.hand.callTo(this.spellBtn);
  }

  /** Who has been to a course is led back. */
  private async enter(course: 'SymbolsCourseView' | 'SpellStudyView') {
    const opened = await this.openOne(() => openScreen(course));
    // Opening may yield nothing; then no handler is set and the hand isn't sent to the way back.
    if (opened) opened.closeHandler = () => this.hand.callTo(this.closeBtn);
  }

  override close() {
    super.close();
    SoundUtil.playMusic(SoundUtil.MusicEnum.Big_Home);
  }
}
