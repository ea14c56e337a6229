/*
 * Turns taps into screens by way of `ENTRIES`, where each name is also the field of the hub that
 * is tapped. The guards are asked first, then the screen opens, and only then is `entered` told.
 * Lock signs and red dots are mere display: the guards alone decide whether a tap gets through.
 */
import { GameDataController } from '../../../core/controller/GameDataController';
import { GameData } from '../../../core/GameData';
import { ModuleEnum } from '../../../core/PbConst';
import { GrowthState } from '../../../core/rules/growthState';
import type { GameNode } from '../../../engine/node';
import { tween } from '../../../engine/time/tween';
import { MessageManager } from '../../../net/MessageManager';
import { SoundUtil } from '../../../sound/SoundUtil';
import type { NewMainViewUI } from '../NewMainViewUI';
import { DOTTED_BY_MODULE, ENTRIES, type Entry, type EntryName, LOCKED_BY_TASK } from './entryTable';
import { oneAtATime } from './guards';
import { LockNote } from './LockNote';
import { openOnce } from './latch';

/**
 * Ends at scale 1, whatever the scale was before, so it suits only nodes that normally stand at 1.
 */
function swell(node: GameNode) {
  const settle = () => void tween(node, { scaleX: 1, scaleY: 1 }, 420, { ease: 'elasticOut' });
  tween(node, { scaleX: 1.2, scaleY: 1.2 }, 140, { ease: 'quadOut', done: settle });
}

/** Opens what the player taps, and shows which entries are locked or have news. */
export class HubEntries {
  private readonly note: LockNote;

  /** `entered` hears which entry was opened. */
  constructor(
    private readonly ui: NewMainViewUI,
    private readonly entered: (name: EntryName) => void,
  ) {
    this.note = new LockNote(ui);
    for (const name of Object.keys(ENTRIES) as EntryName[]) ui[name].on('click', this.enter, this, name);
    MessageManager.addMessage('Account_MainTaskUpdate', this, this.showLocks);
  }

  /** What a tap on this entry does. */
  async enter(name: EntryName) {
    const { guards, open, rest, sound, tellsNews }: Entry = ENTRIES[name];
    if (sound) SoundUtil.playLocalSound(sound);
    // The first refusal ends the search, so a tap brings one tip at most. `magicBtn` during the
    // guide is refused by `outsideGuide`, which has no level, and no note appears.
    const refused = guards.find((allows) => !allows());
    if (refused) return this.showWayOn(name, refused.level?.());
    if (tellsNews) this.dot(name, false);
    // Nothing is awaited since the guards were asked, so the latch is still open here. If `open`
    // fails, `entered` isn't called.
    await (guards.includes(oneAtATime) ? openOnce(() => open(this.ui), rest) : open(this.ui));
    this.entered(name);
  }

  /** What is still locked opens by learning: the lock answers the tap, and then the button that leads there. */
  private showWayOn(name: EntryName, level?: number) {
    if (!level) return;
    const entry = this.ui[name];
    const sign = entry.child('lockIcon');
    if (sign) swell(sign);
    swell(this.ui.categorySprite);
    this.note.show(entry, level);
  }

  showLocks() {
    // Modules without an entry in the table give undefined, which `lock` passes over.
    for (const { ModuleId, Status } of GameData.newbieTask?.Tasks ?? [])
      this.lock(LOCKED_BY_TASK[ModuleId], Status === GrowthState.Open);
    const grammarLevel = GameDataController.getModuleUnlockLevel(ModuleEnum.SYS_MOUDLE_GRAMMAR);
    // Until the profile is there, the level counts as 0. With an unlock level of 5, the sign shows
    // at 4 and goes at 5, just as the guard decides.
    this.lock('grammarMallSprite', (GameData.accountInfoModule?.level ?? 0) < grammarLevel);
  }

  /** Dots only ever light here: opening the entry puts them out. */
  showNews() {
    for (const module of GameData.redDots) this.dot(DOTTED_BY_MODULE[module], true);
  }

  private lock(name: EntryName | undefined, locked: boolean) {
    const sign = name && this.ui[name].child('lockIcon');
    if (sign) sign.visible = locked;
  }

  private dot(name: EntryName | undefined, lit: boolean) {
    const dot = name && this.ui[name].child('newFlag');
    if (dot) dot.visible = lit;
  }
}
