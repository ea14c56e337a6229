/*
 * Shows the dubbing of a short film, from the preview to the score of a sentence. The samples
 * share one film, two sentences and one score, and `openDubbing` opens the evaluation with them.
 * The tips lie over that screen, so every later state closes them first.
 */
import { openScreen } from '../../app/openScreen';
import { screens } from '../../engine/stack';
import { ReviewResultDialog } from '../../features/phonics/dubbing/ReviewResultDialog';
import { MessageManager } from '../../net/MessageManager';
import type { SentenceScore } from '../../net/protocol/dubbing';

const FILM = '/assets/videos/dubbing/cake.mp4';
const sentences = [
  { Id: 100, Word: 'Look! A cake!', Tm: 0.6, Dt: 2.2 },
  { Id: 101, Word: 'I need a spoon.', Tm: 2.4, Dt: 3.6 },
];
/**
 * `SId` ties the score to the first sentence. Its words get 96, 71 and 40, so that a good, a
 * middling and a poor mark appear together.
 */
const score: SentenceScore = {
  SId: 100,
  SuggestedScore: 85.7,
  PronAccuracy: 88,
  PronFluency: 0.93,
  PronCompletion: 1,
  AudioUrl: 'x',
  Words: ['look', 'a', 'cake'].map((Word, i) => ({ Word, PronAccuracy: [96, 71, 40][i] })),
};

const openDubbing = () =>
  openScreen('PronunciationEvaluationView', 1, sentences, { SubStatus: [score] }, FILM);

export const samples = {
  PronouncePreView: () => openScreen('PronouncePreView', 1, sentences, {}, FILM, '蛋糕不见了'),
  PronounceTipsView: openDubbing,
  async PronunciationEvaluationView() {
    await openDubbing();
    screens.find('PronounceTipsView')?.close();
  },
  async dubbingMissed() {
    await openDubbing();
    screens.find('PronounceTipsView')?.close();
    // The spread keeps the words and their marks; only the four totals drop to 0.
    new ReviewResultDialog({
      ...score,
      SuggestedScore: 0,
      PronAccuracy: 0,
      PronFluency: 0,
      PronCompletion: 0,
    }).popup();
  },
  async ReviewResultDialog() {
    await openDubbing();
    screens.find('PronounceTipsView')?.close();
    new ReviewResultDialog(score).popup();
    // Sent once the dialog is up, so that it can show the award that comes after the score.
    MessageManager.sendMessage('Speech_End', { Path: 'Speech.End', Code: 200, Awards: '200' });
  },
};
