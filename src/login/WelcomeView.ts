import { GameData } from '../core/GameData';
import { stage } from '../engine/stage';
import { WelcomeViewUI } from '../ui/login/WelcomeViewUI';
import { fitScreen } from '../util/fit';

const NEXT = {
  home: '你已经登录成功。\n接下来这里会是你的小岛：带上宠物，去每座岛上学单词、打败单词怪物！',
  story: '你已经登录成功。\n接下来会先讲一个故事，然后由你选择自己的角色！',
};

/** Greets who has logged in, in the place of the player's island and of the opening story until those are built. */
export class WelcomeView extends WelcomeViewUI {
  constructor() {
    super();
    this.name = 'WelcomeView';
    stage.on('resize', this.onResize, this);
    this.onResize();
    const { realName, accountName, roleId } = GameData.userInfoModule;
    this.helloTxt.text = `你好，${realName || accountName}！`;
    this.nextTxt.text = roleId ? NEXT.home : NEXT.story;
    this.pet.url = 'newspine/unlimit/pet/huli01.sk';
    this.pet.play('idle', { loop: true });
  }

  private onResize() {
    fitScreen(this);
  }
}
