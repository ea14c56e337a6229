import { REG } from '../engine/layout/registry';
import { AutoSizeImgRunTime } from '../runTime/AutoSizeImgRunTime';
import { BreathLightRunTime } from '../runTime/BreathLightRunTime';
import { ButtonRunTime } from '../runTime/ButtonRunTime';
import { ClickRunTime } from '../runTime/ClickRunTime';
import { ScrollLabelScript } from '../runTime/ScrollLabelScript';
import { ScrollText } from '../runTime/ScrollText';
import { LoadingView } from './LoadingView';

/** How the game starts. */
export const GameConfig = {
  /** The design that every screen fits to the stage. */
  width: 1300,
  height: 700,
  startScene: 'Loading.scene',

  /** Makes the classes known that layouts name by their folder. */
  init() {
    REG('runTime/BreathLightRunTime', BreathLightRunTime);
    REG('runTime/ButtonRunTime', ButtonRunTime);
    REG('runTime/ClickRunTime', ClickRunTime);
    REG('view/LoadingView', LoadingView);
    REG('runTime/ScrollLabelScript', ScrollLabelScript);
    REG('runTime/ScrollText', ScrollText);
    REG('runTime/AutoSizeImgRunTime', AutoSizeImgRunTime);
  },
};
