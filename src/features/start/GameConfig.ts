import { REG } from '../../engine/layout/registry';
import { AutoSizeImgRunTime } from '../../kit/runTime/AutoSizeImgRunTime';
import { BreathLightRunTime } from '../../kit/runTime/BreathLightRunTime';
import { ButtonRunTime } from '../../kit/runTime/ButtonRunTime';
import { ClickRunTime } from '../../kit/runTime/ClickRunTime';
import { ScrollLabelScript } from '../../kit/runTime/ScrollLabelScript';
import { ScrollText } from '../../kit/runTime/ScrollText';
import { LoadingView } from './LoadingView';

/** How the game starts. */
export const GameConfig = {
  startScene: 'Loading.scene',
  /** Shows developers what is open and which files are in use; the page parameter "debug=true" does the same. */
  debug: false,
  /** Shows the frame rate. */
  stat: false,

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
