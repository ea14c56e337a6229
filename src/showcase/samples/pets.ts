import { openScreen } from '../../app/openScreen';
import { clock } from '../../engine/time/clock';
import { PetLvupDesDialog } from '../../pets/PetLvupDesDialog';
import { PetLvupDialog } from '../../pets/PetLvupDialog';
import { PbServiceManager } from '../../service/PbServiceManager';

/** The film of an evolution, this many milliseconds on. */
const film = (at: number) => () => {
  new PetLvupDialog().popup();
  clock.advance(at);
};

export const samples = {
  async PetInfoDialog() {
    const { accountService } = PbServiceManager;
    await accountService.accountInfoRequest();
    await openScreen('PetInfoDialog');
  },
  PetLovelyDialog: () => openScreen('PetLovelyDialog'),
  PetLvupDesDialog: () =>
    new PetLvupDesDialog({
      skin: 'img/common/spiritStone.png',
      name: '魂石',
      num: 120,
      needNum: 600,
    }).popup(),
  PetLvupDialog: film(0),
  evolutionCloser: film(7_000),
  evolutionGlows: film(13_000),
  evolutionBreath: film(19_000),
  evolutionDone: film(23_500),
};
