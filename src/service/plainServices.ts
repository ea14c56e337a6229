/*
 * Declares services that add no reply handlers of their own. The first group hands `service` a
 * protocol, which alone decides what can be asked; the second hands it an empty object, and so has
 * no operations.
 */
import { dubbing } from '../net/protocol/dubbing';
import { friends } from '../net/protocol/friends';
import { grammar } from '../net/protocol/grammar';
import { mail } from '../net/protocol/mail';
import { phonics } from '../net/protocol/phonics';
import { video } from '../net/protocol/video';
import { vocabulary } from '../net/protocol/vocabulary';
import { worldBoss } from '../net/protocol/worldBoss';
import { service } from './service';

// The answers of these services go to the asker, and change nothing in the game's data.
export class EntranceExamService extends service(vocabulary) {}
/**
 * Friends and mail share one service. An operation named in both protocols would be taken from
 * `mail`, because the later spread wins.
 */
export class FriendService extends service({ ...friends, ...mail }) {}
export class GrammarTrainService extends service(grammar) {}
export class PhonicsKidsService extends service(phonics) {}
export class PronounceService extends service(dubbing) {}
export class VideoService extends service(video) {}
export class WorldBossService extends service(worldBoss) {}

// No screen asks these services for anything.
export class BossGameService extends service({}) {}
export class PkGameService extends service({}) {}
export class SentenceService extends service({}) {}
export class SpellGameService extends service({}) {}
export class SynchroStudyService extends service({}) {}
export class SyntaxService extends service({}) {}
export class WordMountainService extends service({}) {}
