import { fitScreen } from '../../app/fit';
import { expectScreen, openScreen } from '../../app/openScreen';
import { ResConfig } from '../../app/ResConfig';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import { atOnce } from '../../core/packedTables';
import { FIRST_PICTURES } from '../../core/tables/firstPictures';
import { Script } from '../../engine/layout/script';
import { free, load } from '../../engine/load/load';
import { release } from '../../engine/owner';
import { page } from '../../engine/page';
import { stage } from '../../engine/stage';
import { clock, wallClock } from '../../engine/time/clock';
import { faceFile } from '../../figures/avatar';
import { DebugManager } from '../../net/DebugManager';
import { MessageManager } from '../../net/MessageManager';
import { reloadToConnect } from '../../net/shell';
import { knownPlayers } from '../../service/knownPlayers';
import { connectToGame, enterGame } from '../login/enterGame';
import { recallPlayers } from '../login/recallPlayers';
import { AutoLogin } from './loading/AutoLogin';
import { ALL_UP, ListeningGame } from './loading/ListeningGame';
import type { LoadingScene } from './loading/LoadingScene';
import { type FilesInfo, filesText, sailingText, slowLoadText } from './loading/progressTexts';
import { reportUse, StartReport } from './loading/usageReports';

/** This picture is too large for the atlas of the login. */
const LOGIN_PICTURES = ['img/login/sea.jpg', 'img/login/friends.png'];
const BAR = 1231;
const SLOW_LOAD = 60_000;

/** The script of the start scene: a game to play while the rest arrives, then the way to the login and into the game. */
export class LoadingView extends Script {
  declare owner: LoadingScene;
  name = 'LoadingView';
  private part = 0;
  private files: FilesInfo = { total: 0, loaded: 0, downloadSpeed: 0 };
  private filesText = '未知文件';
  private game?: ListeningGame;
  private startReport?: StartReport;
  private login?: AutoLogin;
  /** The faces, too, of those who may come back with a tap. */
  private loginPictures: string[] = [];
  /** The login or the hub is opening: nothing else may open a second one. */
  private leaving = false;

  get isClose() {
    return this.owner.isClose;
  }

  override onEnable() {
    this.owner.closeHandler = () => this.end();
    this.onResize();
    stage.on('resize', this.onResize, this);
    DebugManager.addAction('初始化loading页面');
    MessageManager.addMessage('ACCOUNT_INIT_RESPONSE_MSG', this, this.accountInitResponseMsg);
    if (!Tool.hasNativeShell()) GameData.channelId = 401;
    wallClock.after(SLOW_LOAD, this.reportSlowLoad, this);
    recallPlayers();
    load(FIRST_PICTURES, { done: this.begin, owner: this });
  }

  /** The own pictures are there. The many files for later come behind the game. */
  private begin() {
    page.started();
    this.game = new ListeningGame(this.owner);
    clock.afterFrames(1, () => performance.mark('ciyu:shown'), this);
    clock.after(ALL_UP, () => performance.mark('ciyu:playable'), this);
    this.preload();
  }

  private onResize() {
    fitScreen(this.owner);
  }

  private preload() {
    const faces = knownPlayers().map(({ face }) => faceFile({ HeadPortrait: face }));
    this.loginPictures = [...LOGIN_PICTURES, ...faces];
    Tool.loadWithProgress(
      [...atOnce(ResConfig.getResByName('login')), ...this.loginPictures],
      () => this.onLoaded(),
      (part, name, info) => {
        if (this.isClose) return;
        this.onProgress(part);
        this.updateLoadingInfo(name, info);
      },
    );
  }

  onProgress(part: number) {
    const { processTxt, processBar, boat } = this.owner;
    this.part = part;
    processTxt.text = sailingText(part);
    processBar.width = BAR * part;
    boat.x = processBar.x + processBar.width;
  }

  updateLoadingInfo(name: string, { total = 0, loaded = 0, downloadSpeed = 0 }: Partial<FilesInfo>) {
    this.files = { total, loaded, downloadSpeed };
    this.filesText = filesText(name, this.files);
  }

  private reportSlowLoad() {
    const report = slowLoadText(this.part, this.filesText, this.files);
    DebugManager.reportError(report, '主loading页加载超过60秒');
  }

  onLoaded() {
    if (this.isClose) return;
    DebugManager.addAction('资源加载完成');
    wallClock.cancel(this.reportSlowLoad, this);
    // Who is new here sees the login and the story first, and the home loads meanwhile.
    if (knownPlayers().length) expectScreen('NewMainScene');
    Tool.checkEngine(() => this.isClose || this.checkServer());
  }

  /** The player and the version are known now. */
  private checkServer() {
    this.showVersion();
    this.startReport = new StartReport();
    Tool.checkIn((maintained) => {
      if (this.isClose) return;
      if (maintained) this.showLoginPage();
      else if (!Tool.showForeceUpdate()) this.logIn();
    });
  }

  private showVersion() {
    const { channelId, appVersion, hotfix_version } = GameData;
    if (!Tool.hasNativeShell()) GameData.appVersion = hotfix_version;
    const versions = Tool.hasNativeShell() ? [appVersion, hotfix_version] : [hotfix_version];
    this.owner.hotVersion.text = [channelId, ...versions].join('_');
  }

  private logIn() {
    this.login = new AutoLogin({
      accepted: () => connectToGame(reloadToConnect),
      refused: (mode) => this.showLoginPage(mode),
    });
  }

  /** The server has greeted the player; it does so again whenever the connection is opened anew. */
  accountInitResponseMsg() {
    if (this.leaving) return;
    this.leaving = true;
    DebugManager.addAction('Loading页token登录成功');
    enterGame(() => this.close());
  }

  showLoginPage(mode?: 'wx') {
    if (this.leaving) return;
    this.leaving = true;
    reportUse('before_login');
    openScreen('LoginView', mode).then(() => this.close());
    expectScreen('QuickRegisterDialog');
  }

  close() {
    this.owner.close();
  }

  private end() {
    this.game?.end();
    this.login?.stop();
    this.startReport?.stop();
    release(this);
    for (const path of [...FIRST_PICTURES, ...this.loginPictures]) free(path);
  }
}
