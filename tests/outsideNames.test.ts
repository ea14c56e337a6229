/*
 * Guards a list of names against being removed or renamed. The helper keeps takes an object and
 * some names, collects those that the in operator doesn't find, and expects that list to be empty.
 * The first test looks at services, utilities and view prototypes, the second at freshly made
 * records, and the third at global functions after the callbacks are installed. Presence is the
 * whole check: nothing listed is called, and its value doesn't matter. Because keeps uses soft
 * expectations, one run reports the missing names of all its calls in a test instead of stopping
 * at the first.
 */
import { expect, it } from 'vitest';
import { installCallbacks } from '../src/app/callbacks';
import { Tool } from '../src/app/Tool';
import { ViewManager } from '../src/app/ViewManager';
import { GameDataController } from '../src/core/controller/GameDataController';
import { GameData } from '../src/core/GameData';
import { ModuleFactory } from '../src/core/ModuleFactory';
import * as account from '../src/core/records/account';
import { PetModule } from '../src/core/records/pet';
import { PropDataModule } from '../src/core/records/prop';
import * as ranking from '../src/core/records/ranking';
import * as books from '../src/core/records/wordBook';
import * as games from '../src/core/records/wordGame';
import { WordModeBaseView } from '../src/features/wordModes/frame/WordModeBaseView';
import { SkeletonBox } from '../src/figures/SkeletonBox';
import { ScrollLabelScript } from '../src/kit/runTime/ScrollLabelScript';
import { ScrollText } from '../src/kit/runTime/ScrollText';
import { PbSocket } from '../src/net/PbSocket';
import { TestDis } from '../src/net/TestDis';
import { Recorder } from '../src/phone/recording/HZRecorder';
import { PbServiceManager } from '../src/service/PbServiceManager';
import { DataUtil } from '../src/text/DataUtil';
import { StringUtil } from '../src/text/StringUtil';
import { TimeFormat } from '../src/text/TimeFormat';
import { StuffTipsView } from '../src/widgets/rewards/StuffTipsView';

/** Names that are gone don't compile here, and fail the test. */
const keeps = <T extends object>(owner: T, ...names: (keyof T & string)[]) =>
  expect.soft(names.filter((name) => !(name in owner))).toEqual([]);

/**
 * Nothing in this repository uses these names, but their tests. Callers outside do: they stay, as they are.
 */
it('keeps the names that only callers outside use', () => {
  // Taking the services out of the manager lets their own members be checked below. The calls on
  // PbServiceManager itself only ask that a service is there, not what it can do.
  const { accountService, gameService, taskService, wordService, houseService, mywordService } =
    PbServiceManager;
  keeps(PbServiceManager, 'bossGameService', 'pkGameService', 'sentenceService', 'spellGameService');
  keeps(PbServiceManager, 'syncStudyService', 'syntaxService', 'wordMountainService');
  keeps(accountService, 'EditAccountPwd', 'accountRewardList', 'addCoin', 'accountTaskRequest');
  keeps(accountService, 'accountStudyWord', 'dayTimeResetRequest', 'dayTimeGetWeekDayTimeRequest');
  keeps(accountService, 'interFaceSysParamsRequest', 'moniteUpRequest');
  keeps(gameService, 'submitRequest', 'gameErrorWords', 'MemoListSort');
  keeps(taskService, 'weekTaskRequest');
  keeps(wordService, 'WordTypeListRequest', 'wordFamilyCommitRequest');
  keeps(houseService, 'MineResolve');
  keeps(mywordService, 'GetMemoWords');
  // From here on names are looked for on the exported object itself. A method that moved from
  // there to instances would be missed, since the in operator follows the prototype chain of this
  // object and never looks at instances.
  keeps(PbSocket, 'currentSocket');
  keeps(TestDis, 'OffNotice');

  keeps(Tool, 'seatAffirm', 'setWebviewAudioSession', 'restoreAudioSession', 'launchMiniProgram');
  keeps(Tool, 'getDeviceId', 'getDeviceInfo', 'getDeviceBatteryLevel', 'reaMac');
  keeps(ViewManager, 'removeView');
  // Methods are looked for on the prototype, so no recorder has to be built. A method rewritten as
  // an arrow function in a field would exist on instances alone and count as missing here.
  keeps(Recorder.prototype, 'play');
  keeps(DataUtil, 'aesDecrypt');
  keeps(StringUtil, 'getString', 'insert', 'isEnglishLetter', 'isJSON');
  keeps(TimeFormat, 'getDateString', 'getDateDiff');

  keeps(WordModeBaseView.prototype, 'hidePet', 'petAttack', 'petInjury', 'monsterAttack');
  keeps(WordModeBaseView.prototype, 'showPetByAni', 'showMonsterByAni', 'showMainUIByAniX');
  keeps(SkeletonBox.prototype, 'changeSkin', 'replaceSlotSkinName', 'setSlotSkin', 'stop', 'resume');
  keeps(ScrollLabelScript.prototype, 'setDefaultFont', 'setText', 'fixCenter', 'setVisible');
  keeps(ScrollLabelScript.prototype, 'getWidth', 'getHeight');
  keeps(ScrollText.prototype, 'onClickCall', 'offClickCall');
  keeps(StuffTipsView.prototype, 'dispose');

  keeps(GameDataController, 'getGameModesModule', 'getWordExtraData', 'getAlphabetDataModule');
  keeps(GameDataController, 'getCurrPassLevel', 'getEquipMessageModule', 'reducePropById', 'getMonsterId');
  keeps(ModuleFactory, 'getWordCurriculumList', 'getCoordsData', 'getMonsterNameData');
  // The same name is asked of GameDataController above. These are two separate entry points, so
  // removing one of them fails even while the other remains.
  keeps(ModuleFactory, 'getAlphabetDataModule');
  keeps(ModuleFactory, 'getReportWordRank', 'getReportWordGradeRank', 'getReportWordZoneRank');
  keeps(GameData, 'WingIdToAni', 'customsPassDataModule', 'SortType', 'noneOn', 'onlySoundOn');
});

it('keeps the fields of records that only callers outside read', () => {
  // The const assertion keeps the literal names. As a plain string array the spread below wouldn't
  // match the key type that keeps demands, and the compile-time half of the check would be lost.
  const person = ['accountGender', 'idCard', 'currSchool', 'accountPhone', 'guardianPhone'] as const;
  // Records are built because fields live on instances, not on the prototype. A field that is
  // present but undefined passes; one that the constructor never creates fails.
  keeps(new account.UserInfoModule(), ...person);
  keeps(new account.AccountInfoModule(), ...person, 'bigId', 'smallId');
  keeps(new account.MoneyChangeModule(), 'changeDiamond', 'changeCoin');
  keeps(new PetModule(), 'createTime');
  keeps(new PropDataModule(), 'id', 'available', 'newFlag', 'hotFlag', 'stock', 'exchange', 'sortNo');

  // Shared by the grade and the zone ranking. ReportWordRank carries fewer of these fields and has
  // a groupId, so it gets a list of its own.
  const pupil = ['realName', 'wordNum', 'zoneId', 'className', 'teacherName', 'headPortrait'] as const;
  keeps(new ranking.ReportWordRank(), 'realName', 'wordNum', 'groupId');
  keeps(new ranking.ReportWordGradeRank(), ...pupil);
  keeps(new ranking.ReportWordZoneRank(), ...pupil, 'roleId');

  const unit = new books.TextBookWordCurriculumInfoModule();
  keeps(unit, 'sbid', 'lasttotal', 'lastright1', 'lastright2', 'lastright7');
  keeps(unit, 'passflag1', 'passflag2', 'passflag7');
  const set = new books.TextBookWordGameDataModule();
  keeps(set, 'subInfo', 'createTime', 'passFlag', 'reset', 'result', 'stuId');
  const again = new books.WordCurriculumInfoModule();
  keeps(again, 'lastindex', 'lastright', 'lasttotal', 'sbid', 'subinfo', 'sumtime', 'cn', 'word');
  keeps(new books.WordBookInfoModule(), 'num');
  keeps(new books.WordCommitInfoModule(), 'lastindex', 'result', 'errnum', 'rightnum');
  keeps(new books.WordTypeStrChangeModule(), 'cnname');

  keeps(new games.WordGameModule(), 'bigId', 'smallId', 'gameMode', 'score', 'wordsCn', 'symbols');
  keeps(new games.WordGameModule(), 'passed', 'prize');
  keeps(new games.WordGameModuleCode(), 'msg');
  keeps(new games.GamePrizeListDataModule(), 'score');
});

it('keeps what the phone app calls on the page', () => {
  // Has to run before globalThis is looked at below, so that what it installs is there to be
  // found.
  installCallbacks();
  // These are plain strings without a key type, so a name that is gone still compiles and shows up
  // only when the test runs.
  const called = [
    ...['checkWithEngine', 'sendCodeToApp', 'getPhoneNumber', 'bindPhoneNumber', 'reciveDeviceId'],
    ...['getUMIDResult', 'checkIsXiaomi', 'checkIsZozeze', 'getResult', 'getDeviceData', 'isHasSTResult'],
    ...['getSTRecordResult', 'getDeviceMemoryInfoResult', 'getDeviceDiskInfoResult'],
    ...['getDeviceBatteryLevelResult', 'reaMacResult', 'getScreenState', 'networkChanged', 'inputKey'],
    'logReport',
  ];
  expect(called.filter((name) => !(name in globalThis))).toEqual([]);
});
