import type { Plugin } from 'vite';

/** Shows a changed style at once, in the open page. Changed class names concern the code, so the page loads again. */
export const stylesInPlace: Plugin = {
  name: 'styles-in-place',
  enforce: 'post',
  // By default, a class gets another name after each change of its file.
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
