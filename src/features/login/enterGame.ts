import { openScreen } from '../../app/openScreen';
import { Tool } from '../../app/Tool';
import { GameData } from '../../core/GameData';
import type { StoryPage } from '../../core/state/LoadedTables';
import { DebugManager } from '../../net/DebugManager';
import { PbSocket } from '../../net/PbSocket';

/** After an accepted login: the texts of the story, then the connection, which greets the server by itself. */
export function connectToGame(failed: () => void) {
  Tool.loadWithProgress<StoryPage[]>('json/story.json', (story) => {
    GameData.storyData = story;
    PbSocket.ensureConnected(
      () => {},
      (error) => {
        DebugManager.reportError(`socket连接失败: ${error.message}`, '网络异常');
        failed();
      },
    );
  });
}

/** The server has accepted the player: a new one sees the story, all others go home. `leave` closes the screen before. */
export function enterGame(leave: () => void) {
  const { roleId, accountId } = GameData.userInfoModule;
  Tool.EventReport(roleId ? '__login' : '__register', '', 'userid', accountId);
  if (roleId) {
    GameData.portType = 0;
    openScreen('NewMainScene').then(leave);
  } else {
    GameData.isNewAccount = true;
    openScreen('NewStoryView');
    leave();
  }
}
