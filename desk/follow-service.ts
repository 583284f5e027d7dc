import type { Plugin } from 'vite';

/** Loads the pages again when the service's code has changed. Vite itself does so only for the pages' own code. */
export const followService: Plugin = {
  name: 'follow-service',
  hotUpdate({ type, modules, server }) {
    const { name, moduleGraph } = this.environment;
    if (name !== 'ssr') return;
    // A module that is broken may only lack a file that has now been added. Such a file isn't in `modules` yet.
    const isBroken = [...moduleGraph.idToModuleMap.values()].some(({ ssrError }) => ssrError);
    if (!modules.length && !isBroken) return;
    // Once a file is added or deleted, an import may lead to another one.
    if (type !== 'update') moduleGraph.invalidateAll();
    server.ws.send({ type: 'full-reload' });
  },
};
