/*
 * Opens the story acts, the story dialogs and the role views. Views are built directly from their
 * classes, except for the greeting, which goes through openScreen.
 */
import { openScreen } from '../../app/openScreen';
import { GameData } from '../../core/GameData';
import { RoleQuestion } from '../../features/role/RoleQuestion';
import { RoleView } from '../../features/role/RoleView';
import { NewStoryView } from '../../features/story/NewStoryView';
import { WaitStoryDialog } from '../../features/story/replay/WaitStoryDialog';

/**
 * Returns a function instead of opening at once, so that act(1) can stand in the table below as a
 * sample.
 */
const act = (nr: number) => () => new NewStoryView(true, nr).popup();

/** A new player has just been given a role. */
function newPet() {
  // The egg state is shared game data and is set before the view is built. The view is shown first
  // and its pet after that.
  GameData.eggState = 0;
  const view = new RoleView();
  view.show();
  view.showPet();
}

export const samples = {
  storyAct1: act(1),
  storyAct2: act(2),
  storyAct3: act(3),
  storyGreeting: () => openScreen('StoryView'),
  WaitStoryDialog: () => new WaitStoryDialog(console.log).popup(),
  newPet,
  roleQuestion: () => new RoleQuestion(103, console.log, console.log).popup(),
  roleChange: () => new RoleView(GameData.userInfoModule.accountId).show(),
};
