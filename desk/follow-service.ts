import type { Plugin } from 'vite';

/** Loads the pages again when the service's code has changed. Vite itself does so only for the pages' own code. */
export const followService: Plugin = {
  name: 'follow-service',
  hotUpdate({ type, modules, server }) {
    const { name, moduleGraph } = this.environment;
    if (name !== 'ssr') return;
    // The change may have added the file that a broken module lacks. Such a file isn't in `modules` yet.
    const hasBrokenModule = [...moduleGraph.idToModuleMap.values()].some(({ ssrError }) => ssrError);
    if (!modules.length && !hasBrokenModule) return;
    // After a file is added or deleted, an import may lead to another file than before.
    if (type !== 'update') moduleGraph.invalidateAll();
    server.ws.send({ type: 'full-reload' });
  },
};
