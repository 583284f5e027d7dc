import { type AppLifecycleState, lifecycle, updateWindow, type WindowMetrics } from '~/toolkit/window';
import { listenToHost } from './listen';
import { type HostMap, type HostValue, hostPort, isHostMap, unlessRefused } from './port';

const channel = 'window';

const call = (method: string, args?: HostValue) => unlessRefused(hostPort().invoke(channel, method, args));

/** Takes over what the host has told of the window. A host may leave out what it can't tell. */
function applyState({ metrics, lifecycle: state }: HostMap): void {
  if (metrics) updateWindow(metrics as unknown as WindowMetrics);
  if (state) lifecycle.value = state as AppLifecycleState;
}

/** The state of the window after an event, which may hold only what has changed. */
const mergeEvent = (state: HostMap, event: HostMap): HostMap => ({
  ...state,
  ...event,
  metrics: { ...(state.metrics as HostMap), ...(event.metrics as HostMap) },
});

/** The client's window on the phone: its size, whether it is in use, the back key, and the settings of the screen. */
export const HostWindow = {
  /** Follows the screen's size and insets and the app's way to the background and back. */
  async start(onError: (error: unknown) => void): Promise<void> {
    let reportedState: HostMap = {};
    const onEvent = (event: HostValue) => {
      if (!isHostMap(event)) return;
      reportedState = mergeEvent(reportedState, event);
      applyState(event);
    };
    listenToHost(channel, onEvent, onError);
    // The host may take long to answer. What its events have told in the meantime is newer, and replaces what the
    // answer says.
    const state = await call('getState');
    if (isHostMap(state)) applyState(mergeEvent(state, reportedState));
  },

  /** Answers the phone's back key; an answer of false lets the phone leave the client. */
  onBack(handler: () => Promise<boolean>): void {
    hostPort().handle(channel, (method) => (method === 'back' ? handler() : null));
  },

  setOrientations(orientations: ('portrait' | 'landscapeLeft' | 'landscapeRight')[]): Promise<unknown> {
    return call('setOrientations', orientations);
  },

  setStatusBar(state: { icons: 'dark' | 'light'; isVisible: boolean }): Promise<unknown> {
    return call('setStatusBar', state);
  },

  /** Ends the app's process. Only what is stored by then survives. */
  exit(): Promise<unknown> {
    return call('exit');
  },

  keepAwake(isAwake: boolean): Promise<unknown> {
    return call('keepAwake', isAwake);
  },
};
