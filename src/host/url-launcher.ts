import { hostPort } from './port';

/** Opens addresses outside the client, in the phone's browser or the app that they belong to. */
export const UrlLauncher = {
  async canLaunch(url: string): Promise<boolean> {
    return (await hostPort().ask('url_launcher', 'canLaunch', { url })) === true;
  },

  async launch(url: string): Promise<void> {
    await hostPort().invoke('url_launcher', 'launch', { url });
  },
};
