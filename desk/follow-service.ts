import type { Plugin } from 'vite';

/** Loads the pages again when the service's code has changed. Vite itself does so only for the pages' own code. */
export const followService: Plugin = {
  name: 'follow-service',
  hotUpdate({ type, modules, server }) {
    const { name, moduleGraph } = this.environment;
    if (name !== 'ssr') return;
    // If a module is broken, this may be the file that it lacks, which `modules` doesn't have yet.
    const isBroken = [...moduleGraph.idToModuleMap.values()].some(({ ssrError }) => ssrError);
    if (!modules.length && !isBroken) return;
    // An import may lead elsewhere now.
    if (type !== 'update') moduleGraph.invalidateAll();
    server.ws.send({ type: 'full-reload' });
  },
};
