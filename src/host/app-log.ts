import { stringifyJson } from '~/toolkit/json';
import { hostPort } from './port';
import { ProjectModePlugin } from './project-mode';

export type EventParameters = Record<string, unknown>;

/** The host's analytics. */
export const AppLog = {
  /** Sends an event without waiting for the host. */
  onEventV3(event: string, extMap?: EventParameters): void {
    const extJsonStr = extMap ? stringifyJson(extMap) : null;
    hostPort()
      .invoke('applog', 'onEventV3', { event, extJsonStr })
      .catch(() => {});
  },
};

let isDebug: boolean | null = null;

/** Reports the client's analytics events, and trace events for its developers. */
export const AppLogUtil = {
  onEventV3(event: string, extMap: EventParameters = {}): void {
    AppLog.onEventV3(event, extMap);
  },

  /** Prints a trace event for the developers. All builds but those for testers also report it to the analytics. */
  async onEventForDev(event: string, message: string): Promise<void> {
    isDebug ??= await ProjectModePlugin.isProjectMode();
    if (!isDebug) AppLog.onEventV3(`dev_only_${event.replaceAll(' ', '_')}`, { msg: message });
    console.log(`check ${event} ${message}`);
  },
};
