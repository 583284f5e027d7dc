import { deployment } from './deployment';
import { type HostValue, hostPort } from './port';

const call = (method: string, args?: HostValue) => hostPort().ask('project_mode', method, args);

let projectMode = false;

/** What the host knows of a project-mode build, the testers' debug build. */
export const ProjectModePlugin = {
  /**
   * Whether this is a build for testers. No if the host doesn't tell. Only a yes is kept, else the host is asked again.
   */
  async isProjectMode(): Promise<boolean> {
    if (!projectMode && (await call('isProjectMode').catch(() => null)) === true) projectMode = true;
    return projectMode;
  },

  /** The service host that the tester chose, a bare host name. */
  async getServerHost(): Promise<string> {
    const host = await call('getServerHost');
    return typeof host === 'string' ? host : deployment.serviceHost;
  },

  async isNewUserMode(): Promise<boolean> {
    return (await call('isNewUserMode')) === true;
  },

  /** Presents the device as a new one from the next start on. */
  async switchNewUserMode(enable: boolean): Promise<void> {
    await call('switchNewUserMode', enable);
  },

  /** Takes effect at the next start. */
  async switchServer(host: string): Promise<void> {
    await call('switchServer', host);
  },

  /** Makes the host send the analytics events to a verification address too. */
  async setApplogVerify(verifyUrl: string, enable: boolean): Promise<void> {
    await call('setApplogVerify', { verifyUrl, enable });
  },

  async getBuildInfo(): Promise<Record<string, string>> {
    return ((await call('getBuildInfo')) ?? {}) as Record<string, string>;
  },
};
