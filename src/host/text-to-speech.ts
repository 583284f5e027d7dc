import { type HostMap, hostPort } from './port';

const call = async (method: string, args?: HostMap): Promise<void> => {
  await hostPort()
    .invoke('text_to_speech', method, args)
    .catch(() => null);
};

/** Speech of the phone. A phone that cannot speak stays silent. */
export const TextToSpeechPlugin = {
  async play(text: string | null | undefined): Promise<void> {
    if (text) await call('play', { text });
  },

  stop: () => call('stop'),
};
