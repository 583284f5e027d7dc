import type { Plugin } from 'vite';

/** Shows a changed style at once, in what is open. Another class is for the code, and starts the client anew. */
export const stylesInPlace: Plugin = {
  name: 'styles-in-place',
  enforce: 'post',
  // By itself, a class is called otherwise after each change of its file.
  config: () => ({ css: { modules: { generateScopedName: '[path][name]__[local]' } } }),
  transform(code, id) {
    if (!id.endsWith('.module.css')) return null;
    const [, classes] = /export default (\{.*?\});/s.exec(code) ?? [];
    const isSame = `JSON.stringify(next.default) === JSON.stringify(${classes})`;
    return `${code}\nimport.meta.hot?.accept((next) => ${isSame} || location.reload());`;
  },
  hotUpdate({ modules }) {
    for (const module of modules) if (module.file?.endsWith('.module.css')) module.isSelfAccepting = true;
  },
};
