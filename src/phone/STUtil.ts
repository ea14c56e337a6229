import { GameData } from '../core/GameData';
import { MessageManager } from '../net/MessageManager';
import { operations } from './operations';

/** Speech tests by a plug-in of the phone app. Everybody hears the results: `EVENT_RECORD_RESULT`. */
class STUtilCls {
  private isCanUse = false;

  /** Not before the app has said that it has the plug-in. */
  canUse() {
    return this.isCanUse;
  }

  isHasST() {
    if (!this.isCanUse) operations.isHasST();
  }

  isHasSTResult() {
    this.isCanUse = true;
  }

  onRecord(text: string) {
    const request = {
      word: text.replaceAll("'", ''),
      coreType: text.includes(' ') ? 'sent.eval.promax' : 'word.eval.promax',
      dictType: 'IPA88',
      dictDialect: GameData.useUS ? 'en_us' : 'en_br',
    };
    operations.onSTRecord(JSON.stringify(request));
  }

  onStopRecord() {
    operations.onSTStopRecord();
  }

  onPlayRecord() {
    operations.onSTPlayRecord();
  }

  onRecordResult(json: string) {
    try {
      MessageManager.sendMessage('EVENT_RECORD_RESULT', JSON.parse(json));
    } catch {
      // A text that can't be read is no result.
    }
  }
}

export const STUtil = new STUtilCls();
