import { deployment } from './deployment';
import { type HostValue, hostPort } from './port';

const call = (method: string, args?: HostValue) => hostPort().ask('project_mode', method, args);

let isTesterBuild = false;

/** Project mode, the debug build for testers: whether this is one, and its settings, which the host keeps. */
export const ProjectModePlugin = {
  /**
   * Whether this is a build for testers. No if the host doesn't tell. Only a yes is kept, else the host is asked again.
   */
  async isProjectMode(): Promise<boolean> {
    if (!isTesterBuild && (await call('isProjectMode').catch(() => null)) === true) isTesterBuild = true;
    return isTesterBuild;
  },

  /** The service host that the tester chose, or else the production one: a host name, maybe with a port. */
  async getServerHost(): Promise<string> {
    const host = await call('getServerHost');
    return typeof host === 'string' ? host : deployment.serviceHost;
  },

  async isNewUserMode(): Promise<boolean> {
    return (await call('isNewUserMode')) === true;
  },

  /** Sets whether the phone counts as a new one, from the next start on. */
  async switchNewUserMode(enable: boolean): Promise<void> {
    await call('switchNewUserMode', enable);
  },

  /** Takes effect at the next start. */
  async switchServer(host: string): Promise<void> {
    await call('switchServer', host);
  },

  /** Sets whether the host also sends the analytics events to a verification address. */
  async setApplogVerify(verifyUrl: string, enable: boolean): Promise<void> {
    await call('setApplogVerify', { verifyUrl, enable });
  },

  async getBuildInfo(): Promise<Record<string, string>> {
    return ((await call('getBuildInfo')) ?? {}) as Record<string, string>;
  },
};
