import { hostPort } from './port';

export const Clipboard = {
  /** On an iPhone, the system may first ask the learner whether the client may read the text. */
  async getText(): Promise<string | null> {
    const text = await hostPort().invoke('clipboard', 'getText');
    return typeof text === 'string' ? text : null;
  },

  async setText(text: string): Promise<void> {
    await hostPort().ask('clipboard', 'setText', { text });
  },
};
