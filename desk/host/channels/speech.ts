import { delay } from '~/toolkit/clock';
import type { Phone } from '../phone';
import { readText } from '../values';

/**
 * "text_to_speech": the answer to `play` comes once the text is spoken or stopped. A phone without a voice takes about
 * as long.
 */
export function provideSpeech(phone: Phone): void {
  let stop = () => {};
  // Some browsers have no `speechSynthesis`. Chromium looks for its voices only after the first `getVoices`.
  const speech: SpeechSynthesis | undefined = window.speechSynthesis;
  speech?.getVoices();
  phone.provide('text_to_speech', {
    play: (args) => {
      stop();
      const words = readText(args, 'text');
      const stopped = new Promise<void>((resolve) => {
        stop = resolve;
      });
      return Promise.race([stopped, speech?.getVoices().length ? speak(words) : delay(300 + 80 * words.length)]);
    },
    stop: () => {
      stop();
      speech?.cancel();
    },
  });
}

function speak(words: string): Promise<void> {
  speechSynthesis.cancel();
  return new Promise((resolve) => {
    const utterance = new SpeechSynthesisUtterance(words);
    utterance.lang = /[\u4e00-\u9fa5]/.test(words) ? 'zh-CN' : 'en-US';
    utterance.onend = () => resolve();
    utterance.onerror = () => resolve();
    speechSynthesis.speak(utterance);
  });
}
