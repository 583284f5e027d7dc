import { hostPort } from './port';

export const Clipboard = {
  /** An iPhone may ask the learner first. */
  async getText(): Promise<string | null> {
    const text = await hostPort().invoke('clipboard', 'getText');
    return typeof text === 'string' ? text : null;
  },

  async setText(text: string): Promise<void> {
    await hostPort().ask('clipboard', 'setText', { text });
  },
};
