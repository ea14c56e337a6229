import { GameNode } from '../../engine/node';
import { WordModeBaseView } from '../../wordModes/frame/WordModeBaseView';
import { SamplePage } from '../SamplePage';

/** The stage of all word modes, with all that it can show. */
function wordFrame(monster = 104, source = 1, level = 4) {
  const page = new SamplePage();
  const frame = page.addChild(new WordModeBaseView());
  frame.initData(source, level);
  frame.setModel(7);
  frame.setTitle('词译模式');
  frame.setSourceTxt('魔法森林 1-1');
  frame.setProcessTxt(3, 8);
  frame.setWrongTxt(1);
  frame.setClockTime(17);
  frame.showPet();
  frame.showMonster(monster);
  frame.updateHp(5, 8);
  frame.showImg('apple');
  frame.showBookTag();
  frame.onResize();
  frame.showAni(new GameNode());
  return frame;
}

function wordFrameFight() {
  const frame = wordFrame(10003, 3, 37);
  frame.addRightPower();
  frame.addWrongPower();
  frame.showWaring();
  frame.updateHp(3, 8);
}

export const samples = { wordFrame: () => wordFrame(), wordFrameFight };
