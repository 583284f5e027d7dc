import type { Plugin } from 'vite';

/** Loads the pages again when the service's code has changed, which Vite does only for their own. */
export const followService: Plugin = {
  name: 'follow-service',
  hotUpdate({ type, modules, server }) {
    const { name, moduleGraph } = this.environment;
    if (name !== 'ssr') return;
    // What is missing may come under a name that no module had yet.
    const isBroken = [...moduleGraph.idToModuleMap.values()].some(({ ssrError }) => ssrError);
    if (!modules.length && !isBroken) return;
    // An import may lead elsewhere now.
    if (type !== 'update') moduleGraph.invalidateAll();
    server.ws.send({ type: 'full-reload' });
  },
};
