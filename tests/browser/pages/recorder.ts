/*
 * Puts the recorder and what belongs to it on `globalThis` for a test to call.
 */
import { GameData } from '../../../src/core/GameData';
import { HZRecorder } from '../../../src/phone/recording/HZRecorder';
import { speechAddress } from '../../../src/phone/recording/speechAddress';

Object.assign(globalThis, { GameData, HZRecorder, speechAddress });
